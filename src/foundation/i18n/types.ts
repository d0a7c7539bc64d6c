declare const translationKey: unique symbol;

/** The dotted path of an entry. Only a key tree hands these out, so a mistyped key does not compile. */
export type TranslationKey = string & { readonly [translationKey]: true };

interface PluralEntry {
  zero: string;
  one: string;
  other: string;
}

export interface TranslationTable {
  [name: string]: string | TranslationTable;
}

/** A table's shape, with each entry's key in place of its text. */
export type TranslationKeyTree<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends string | PluralEntry
    ? TranslationKey
    : TranslationKeyTree<Table[Name]>;
};

/** Values for a text's "{{name}}" placeholders. `count` also picks the form of a plural entry. */
export type TranslationParams = Record<string, string | number | null | undefined>;
