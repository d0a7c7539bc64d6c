import { Decimal } from 'decimal.js';
import type { Currency } from '@/foundation/money/types';

const MOST_KEPT = 1000;
const made = new Map<string, Currency>();

type Amount = number | string | null;

/** An amount to reckon with, which the retailer's own attributes may hold as a text. */
export const amountOf = (amount?: Amount): number | undefined =>
  amount === undefined || amount === null || amount === '' || !Number.isFinite(Number(amount))
    ? undefined
    : Number(amount);

/**
 * Money from an amount in a backend document. Unlike the foundation's maker, it gives nothing for a
 * missing amount: a tax that is not known yet must not read as a tax of zero.
 */
export function makeCurrency(amount: Amount | undefined, currencyCode: string): Currency | undefined {
  const value = amountOf(amount);
  if (value === undefined) return undefined;

  // The variants of a listing's products repeat a few prices hundreds of times.
  const key = currencyCode + value;
  const known = made.get(key);
  if (known) return known;
  if (made.size === MOST_KEPT) made.clear();
  const money = { value: new Decimal(value), currencyCode };
  made.set(key, money);
  return money;
}
