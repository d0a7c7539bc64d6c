import { Decimal } from 'decimal.js';
import { defaultCurrency } from '@/foundation/constants/commerce';
import type { Currency } from './types';

interface CurrencyInput {
  value?: Decimal.Value | null;
  currencyCode?: string | null;
}

/** Builds a money record; a missing amount is zero. Throws on a text that is not a number. */
export function makeCurrency(input?: CurrencyInput | null): Currency {
  // A missing amount that has been through a template string arrives as "undefined".
  const value = input?.value === 'undefined' ? 0 : (input?.value ?? 0);
  return { value: new Decimal(value), currencyCode: input?.currencyCode ?? defaultCurrency };
}
