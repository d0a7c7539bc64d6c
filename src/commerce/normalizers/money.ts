import { Decimal } from 'decimal.js';
import type { Currency } from '@/foundation/money/types';

const MOST_KEPT = 1000;
const made = new Map<string, Currency>();

/**
 * Money from an amount in a backend document. Unlike the foundation's maker, it gives nothing for a
 * missing amount: a tax that is not known yet must not read as a tax of zero.
 */
export function makeCurrency(
  amount: number | string | null | undefined,
  currencyCode: string,
): Currency | undefined {
  if (amount === undefined || amount === null || amount === '') return undefined;
  if (!Number.isFinite(Number(amount))) return undefined;

  // The variants of a listing's products repeat a few prices hundreds of times.
  const key = currencyCode + amount;
  const known = made.get(key);
  if (known) return known;
  if (made.size === MOST_KEPT) made.clear();
  const money = { value: new Decimal(amount), currencyCode };
  made.set(key, money);
  return money;
}
