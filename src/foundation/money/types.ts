import type { Decimal } from 'decimal.js';

/** An amount of money. Never a floating-point number, and never changed in place. */
export interface Currency {
  value: Decimal;
  /** ISO 4217, such as "USD". */
  currencyCode: string;
}

export interface FreeShippingProgress {
  isFree: boolean;
  /** From 0 to 100, not rounded. */
  percent: number;
  /** The amount still missing. */
  value: number;
}
