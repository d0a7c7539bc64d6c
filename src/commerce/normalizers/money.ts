import Decimal from 'decimal.js';
import type { Currency } from '@/foundation/money/types';

/**
 * Money from an amount in a backend document. Unlike the foundation's maker, it gives nothing for a
 * missing amount: a tax that is not known yet must not read as a tax of zero.
 */
export function makeCurrency(
  amount: number | string | null | undefined,
  currencyCode: string,
): Currency | undefined {
  if (amount === undefined || amount === null || amount === '') return undefined;
  return Number.isFinite(Number(amount)) ? { value: new Decimal(amount), currencyCode } : undefined;
}
