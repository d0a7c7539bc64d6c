import Decimal from 'decimal.js';
import mapValues from 'lodash/mapValues';
import once from 'lodash/once';
import { defaultCurrency } from '@/foundation/constants/commerce';
import type { Currency } from '@/foundation/money/types';
import type { TranslationKey, TranslationKeyTree, TranslationParams, TranslationTable } from './types';

type Plural = Record<'zero' | 'one' | 'other', string>;

const isPlural = (entry: TranslationTable | Plural): entry is Plural =>
  'zero' in entry && 'one' in entry && 'other' in entry;

function formOf({ zero, one, other }: Plural, count: TranslationParams[string]): string {
  if (count === 0) return zero;
  return count === 1 ? one : other;
}

/** A group's keys are made when first read: there are thousands, and the first screen needs few. */
function pathsOf(table: TranslationTable, prefix = ''): TranslationTable {
  const paths: TranslationTable = {};
  for (const [name, entry] of Object.entries(table)) {
    if (typeof entry === 'string' || isPlural(entry)) paths[name] = prefix + name;
    else {
      const get = once(() => pathsOf(entry, `${prefix}${name}.`));
      Object.defineProperty(paths, name, { enumerable: true, get });
    }
  }
  return paths;
}

/** Lays one table over another. Groups that only one of them has are taken as they are: there are thousands of texts. */
const combine = (below: TranslationTable, above: TranslationTable): TranslationTable => ({
  ...below,
  ...mapValues(above, (entry, name) => {
    const covered = below[name];
    return typeof covered === 'object' && typeof entry === 'object' ? combine(covered, entry) : entry;
  }),
});

/** Looks texts up by key, and formats money and numbers for the locale. */
export class I18nHelper {
  private texts: TranslationTable = {};
  private locale = 'en';

  // Building a number format is slow on Hermes, and a product grid asks for one per price.
  private readonly formats = new Map<string, Intl.NumberFormat>();

  /** Merges a table over those added before, and returns the keys of that table. */
  addTranslations<Table extends TranslationTable>(tables: { en: Table }): TranslationKeyTree<Table> {
    this.texts = combine(this.texts, tables.en);
    return pathsOf(tables.en) as TranslationKeyTree<Table>;
  }

  setLocale(locale: string): void {
    this.locale = locale;
    this.formats.clear();
  }

  string(key: TranslationKey, params: TranslationParams = {}): string {
    let entry: TranslationTable | string | undefined = this.texts;
    for (const name of key.split('.')) entry = typeof entry === 'object' ? entry[name] : undefined;
    if (typeof entry === 'object') entry = isPlural(entry) ? formOf(entry, params.count) : undefined;
    return (entry ?? '').replace(/{{(\w+)}}/g, (_, name) => String(params[name] ?? ''));
  }

  /** Throws on an amount that is not a number, so that no price ever reads "$NaN". */
  currency(money: Currency): string;
  currency(amount: Decimal | number, currencyCode: string, options?: Intl.NumberFormatOptions): string;
  currency(
    money: Currency | Decimal | number,
    currencyCode = defaultCurrency,
    options?: Intl.NumberFormatOptions,
  ): string {
    if (typeof money !== 'number' && 'currencyCode' in money)
      return this.currency(money.value, money.currencyCode);
    const amount = new Decimal(money);
    if (!amount.isFinite()) throw new RangeError(`Not an amount of money: ${amount}`);
    // A wishlist product whose document names no currency has an empty code, which Intl refuses.
    const currency = currencyCode || defaultCurrency;
    return this.number(amount.toNumber(), { ...options, style: 'currency', currency });
  }

  number(value: number, options: Intl.NumberFormatOptions = {}): string {
    const id = JSON.stringify(options);
    const format = this.formats.get(id) ?? new Intl.NumberFormat(this.locale, options);
    this.formats.set(id, format);
    return format.format(value);
  }
}
