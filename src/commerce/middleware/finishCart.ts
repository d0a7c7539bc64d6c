/*
 * Completes the cart from the basket it was read from. Shipments are read again from the basket,
 * while lines, payments and promos are worked out from the basket and the first-stage record
 * together. Along the way the basket's id and a few marks are stored for later use, without
 * holding up the cart.
 */
import { compact } from 'es-toolkit/array/compact';
import { CartCommerceCloudNormalized } from '@/commerce/normalizers/cart/CartCommerceCloudNormalized';
import { normalizePromos } from '@/commerce/normalizers/cart/promos';
import { shipment } from '@/commerce/normalizers/shipment';
import type { CartRecord, NormalizedCart } from '@/commerce/records/cart';
import { keepBasket } from '@/commerce/storage/basketId';
import type { BasketDocument } from '@/commerce/wire/basket';
import { getFreeShippingPriceLimit } from '@/foundation/money/getFreeShippingPriceLimit';
import { recordFailure } from '@/platform/failures/recordFailure';

const { items, itemsCount, payments } = CartCommerceCloudNormalized;

/** Completes a cart record, and keeps its basket as the shopper's current one. */
export function finishCart(basket: BasketDocument, cart: CartRecord): NormalizedCart {
  // Documents that give no shipment are dropped, so the list can be shorter than the basket's.
  const shipments = compact((basket.shipments ?? []).map((document) => shipment(document)));
  const reducesPackaging = shipments.some(({ c_ecoFriendlyShipment }) => c_ecoFriendlyShipment);
  const isFilled = cart.items.length > 0;
  const promoCodes = basket.coupon_items?.flatMap(({ code }) => code ?? []);
  const marks = { basketId: cart.id, isFilled, reducesPackaging, promoCodes };
  // This is not awaited: the cart is returned at once, and a failure to store the marks is
  // recorded instead of failing the cart.
  keepBasket(marks, basket.customer_info).catch(recordFailure);

  const { c_wgProductsToWishList, c_removedCYOUnmadeProducts } = basket;
  // A missing shipping amount counts as nothing to pay, just as a zero does. The limit for free
  // shipping is given only in that case, and only when there is a subtotal.
  const paysNoShipping = !cart.shipping || cart.shipping.value.isZero();
  return {
    ...cart,
    flash: basket._flash,
    currency: basket.currency,
    itemCount: itemsCount(cart.items, basket.itemCount),
    items: items(basket, cart),
    shipments,
    freeShipping: cart.subtotal && paysNoShipping ? getFreeShippingPriceLimit(cart.subtotal) : undefined,
    payments: payments(basket, cart.payments, basket.c_sfccOrderNumber),
    promos: normalizePromos(basket, cart),
    ...(c_wgProductsToWishList ? { c_wgProductsToWishList } : {}),
    ...(c_removedCYOUnmadeProducts ? { c_removedCYOUnmadeProducts } : {}),
  };
}
