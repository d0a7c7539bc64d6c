import { Decimal } from 'decimal.js';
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

/** A table's keys, each made when it is read: there are thousands, and a screen needs few. */
const pathsOf = (table: TranslationTable, prefix = ''): TranslationTable =>
  new Proxy(table, {
    get(_, name: string) {
      const entry = table[name];
      if (entry === undefined) return undefined;
      return typeof entry === 'string' || isPlural(entry)
        ? prefix + name
        : pathsOf(entry, `${prefix}${name}.`);
    },
  });

function findText(table: TranslationTable, key: TranslationKey, count: TranslationParams[string]) {
  let entry: TranslationTable | string | undefined = table;
  for (const name of key.split('.')) entry = typeof entry === 'object' ? entry[name] : undefined;
  if (typeof entry === 'object') return isPlural(entry) ? formOf(entry, count) : undefined;
  return entry;
}

/** Looks texts up by key, and formats money and numbers for the locale. */
export class I18nHelper {
  /** The latest first. */
  private readonly tables: TranslationTable[] = [];
  private locale = 'en';

  // Building a number format is slow on Hermes, and a product grid asks for one per price.
  private readonly formats = new Map<string, Intl.NumberFormat>();

  /** Lays a table over those added before, and returns the keys of that table. */
  addTranslations<Table extends TranslationTable>(tables: { en: Table }): TranslationKeyTree<Table> {
    this.tables.unshift(tables.en);
    return pathsOf(tables.en) as TranslationKeyTree<Table>;
  }

  setLocale(locale: string): void {
    this.locale = locale;
    this.formats.clear();
  }

  string(key: TranslationKey, params: TranslationParams = {}): string {
    let text: string | undefined;
    for (const table of this.tables) text ??= findText(table, key, params.count);
    return (text ?? '').replace(/{{(\w+)}}/g, (_, name) => String(params[name] ?? ''));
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
    // Left to themselves, iPhones round half a cent to the even one.
    return this.number(amount.toDecimalPlaces(2).toNumber(), { ...options, style: 'currency', currency });
  }

  number(value: number, options: Intl.NumberFormatOptions = {}): string {
    const id = JSON.stringify(options);
    const format = this.formats.get(id) ?? new Intl.NumberFormat(this.locale, options);
    this.formats.set(id, format);
    return format.format(value);
  }
}
