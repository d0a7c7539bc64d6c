import { Decimal } from 'decimal.js';
import type { Currency } from '@/foundation/money/types';

const MOST_KEPT = 1000;
const made = new Map<string, Currency>();

type Amount = number | string | null;

/** More than any price has, and less than what the backends' floating-point sums leave behind, as in 49.990000000000002. */
const DECIMALS = 4;

/**
 * Money from an amount in a backend document. Unlike the foundation's maker, it gives nothing for a
 * missing amount: a tax that is not known yet must not read as a tax of zero.
 */
export function makeCurrency(amount: Amount | undefined, currencyCode: string): Currency | undefined {
  const number = amount === null || amount === '' ? Number.NaN : Number(amount);

  // The variants of a listing's products repeat a few prices hundreds of times.
  const key = currencyCode + number;
  const known = made.get(key);
  if (known) return known;
  if (!Number.isFinite(number)) return undefined;
  if (made.size === MOST_KEPT) made.clear();
  const money = { value: new Decimal(number.toFixed(DECIMALS)), currencyCode };
  made.set(key, money);
  return money;
}

/** An amount to reckon with, which the retailer's own attributes may hold as a text. */
export const amountOf = (amount?: Amount): number | undefined => makeCurrency(amount, '')?.value.toNumber();
