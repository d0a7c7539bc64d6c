/*
 * Converts a decimal amount to commercetools money, so that 12.34 becomes a centAmount of 1234.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { Currency } from '@/foundation/money/types';

export const toCents = ({ value, currencyCode }: Currency): Platform.Money => ({
  centAmount: value.times(100).toNumber(),
  currencyCode,
});
