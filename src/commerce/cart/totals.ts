/*
 * Adds up money amounts in decimal arithmetic, for gift box lines and for promotions, through one
 * shared sum.
 */
import { Decimal } from 'decimal.js';
import type { CartItem, CartPromo } from '@/commerce/records/cart';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { Currency } from '@/foundation/money/types';

/**
 * A missing amount counts as zero, and the leading 0 keeps `Decimal.sum` from being called without
 * arguments when the list is empty.
 */
const sum = (amounts: (Currency | undefined)[]) =>
  makeCurrency({ value: Decimal.sum(0, ...amounts.map((amount) => amount?.value ?? 0)) });

export const getGiftBoxesTotalPrice = (giftWrapLines: Pick<CartItem, 'totalPrice'>[]): Currency =>
  sum(giftWrapLines.map(({ totalPrice }) => totalPrice));

export function getTotalsPromoPrice(promos: CartPromo[], withoutGiftBoxPromos = false): Currency {
  const counted = withoutGiftBoxPromos ? promos.filter(({ isGiftBoxPromo }) => !isGiftBoxPromo) : promos;
  return sum(counted.map(({ value }) => value));
}
