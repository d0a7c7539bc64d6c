/*
 * Measures how far a subtotal has come towards free shipping.
 */
import { FREE_SHIPPING_LIMIT } from '@/foundation/constants/commerce';
import type { Currency, FreeShippingProgress } from './types';

export function getFreeShippingPriceLimit({ value: subtotal }: Currency): FreeShippingProgress {
  // Reaching the limit exactly is enough. Without this branch, a larger subtotal would give over
  // 100 percent and a negative amount.
  if (subtotal.gte(FREE_SHIPPING_LIMIT)) return { isFree: true, percent: 100, value: 0 };
  return {
    isFree: false,
    percent: subtotal.div(FREE_SHIPPING_LIMIT).times(100).toNumber(),
    value: subtotal.neg().plus(FREE_SHIPPING_LIMIT).toNumber(),
  };
}
