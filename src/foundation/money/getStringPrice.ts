import { defaultCurrency } from '@/foundation/constants/commerce';
import { i18n } from '@/foundation/i18n/i18n';
import type { Currency } from './types';

/** "$25" in place of "$25.00", for the whole amounts offered for gift cards and donations. It rounds, so never show a balance with it. */
export const SHORT_AMOUNT_FORMAT: Intl.NumberFormatOptions = { maximumSignificantDigits: 4 };

export const getStringPrice = (
  price?: Partial<Currency> | null,
  options?: Intl.NumberFormatOptions,
): string => i18n.currency(price?.value ?? 0, price?.currencyCode ?? defaultCurrency, options);
