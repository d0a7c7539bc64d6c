import type { TranslationTable } from './types';

/** Of `A | B`, gives `A & B`. */
type AllOf<Union> = (Union extends unknown ? (member: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Several tables as one. Each is made and added when a name is looked for that those before it lack. */
export function joinTables<Tables extends TranslationTable[]>(
  ...tables: { [Index in keyof Tables]: () => Tables[Index] }
): AllOf<Tables[number]> {
  const known: TranslationTable = {};
  const get = (_: object, name: string) => {
    while (known[name] === undefined && tables.length > 0) Object.assign(known, tables.shift()?.());
    return known[name];
  };
  return new Proxy<object>(known, { get }) as AllOf<Tables[number]>;
}
