import { newId } from '@/sandbox/shop/newId';
import type { Basket, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { putLine } from './lines';
import { GIFT_BOX_ID } from './products';

export const emptyBasket = (customerId: string): Basket => ({
  id: newId(),
  createdAt: new Date(),
  changedAt: new Date(),
  customerId,
  channel: { isTamsel: false, employeeTermsAccepted: false, localDeliveryEnabled: false },
  lines: [],
  coupons: [],
  reducedPackaging: false,
  smsUpdates: false,
  payments: [],
});

/** Oldest first. */
export const findBasketsOf = (shop: Shop, customerId: string | undefined) =>
  [...shop.baskets.values()].filter((basket) => basket.customerId === customerId);

export const findBasketOf = (shop: Shop, customerId: string | undefined) =>
  findBasketsOf(shop, customerId)[0];

/** `basketIds` tells the caller which basket it does hold. */
export const basketNotFound = (basketId: string, basketIds?: string) =>
  new Fault(404, 'BasketNotFoundException', `No basket '${basketId}' was found.`, { basketId, basketIds });

/** A customer can open only one basket. Another system may leave them a second one. */
export function openBasket(shop: Shop, customerId: string) {
  const existing = findBasketOf(shop, customerId);
  if (existing) {
    throw new Fault(
      400,
      'CustomerBasketsQuotaExceededException',
      'The maximum number of baskets per customer was exceeded.',
      { basketIds: existing.id },
    );
  }
  const basket = { ...emptyBasket(customerId), email: shop.members.get(customerId)?.email };
  shop.baskets.set(basket.id, basket);
  return basket;
}

/** Moves the lines and coupons over, adding up equal lines, and closes the source basket. */
export function mergeBaskets(shop: Shop, source: Basket, destination: Basket) {
  // The gift boxes follow from the lines that are packed in them.
  for (const line of source.lines) {
    if (line.variantId !== GIFT_BOX_ID) putLine(destination, line);
  }
  for (const coupon of source.coupons) {
    if (!destination.coupons.some(({ code }) => code === coupon.code)) {
      destination.coupons.push(coupon);
    }
  }
  shop.baskets.delete(source.id);
}
