import { findBasketOf, openBasket } from './baskets/baskets';
import { addLine, newLine } from './baskets/lines';
import { priceBasket } from './baskets/priceBasket';
import { withoutStyleAnswers } from './customers/styleQuiz';
import { newId } from './newId';
import { placeOrder } from './orders/placeOrder';
import { shopSamples } from './shopSamples';
import type { Basket, CustomAttributes, Shop } from './types';

export interface LineExtras {
  storeId?: string;
  custom?: CustomAttributes;
}

function summarize(shop: Shop, basket: Basket) {
  const { subtotal, shipping, tax, total } = priceBasket(shop, basket);
  return {
    ...basket,
    quantities: Object.fromEntries(basket.lines.map((line) => [line.variantId, line.quantity])),
    subtotal: subtotal.toFixed(2),
    shipping: shipping?.toFixed(2),
    tax: tax?.toFixed(2),
    total: total.toFixed(2),
  };
}

/** The customer's basket. Without a customer, the newest of all, a filled one first. */
function findBasket(shop: Shop, customerId?: string): Basket | undefined {
  if (customerId) return findBasketOf(shop, customerId);
  const newestFirst = [...shop.baskets.values()].reverse();
  return newestFirst.find(({ lines }) => lines.length > 0) ?? newestFirst[0];
}

/** Ways for a test to look into a shop, and to change it behind the app's back. */
export const createHandles = (shop: Shop) => ({
  sellOut(variantId: string, storeId?: string) {
    shop.stock.set(variantId, 0, storeId);
  },

  /** The present access tokens get 401 "ExpiredTokenException", but can be refreshed. */
  expireTokens() {
    for (const holder of shop.logins.accessTokens.values()) holder.expiresAt = 0;
  },

  /** The present access tokens get 401 "InvalidAccessTokenException", and cannot be refreshed. */
  revokeTokens() {
    shop.logins.accessTokens.clear();
    shop.logins.refreshTokens.clear();
  },

  /** Leaves every member as one who has never kept a wishlist. */
  dropProductLists() {
    for (const member of shop.members.values()) member.productLists = [];
  },

  /** Leaves every member as one who has never taken the style quiz. */
  dropStyleAnswers() {
    for (const member of shop.members.values()) member.profile = withoutStyleAnswers(member.profile);
  },

  /** Fills a customer's basket as another device would. With a store, the line is picked up there. */
  putInBasket(
    customerId: string,
    variantId: string,
    quantity = 1,
    { storeId, custom = {} }: LineExtras = {},
  ) {
    const basket = findBasketOf(shop, customerId) ?? openBasket(shop, customerId);
    addLine(shop, basket, { ...newLine(variantId, quantity), custom }, storeId);
  },

  /** Has the basket's pick-ups wait at another store, as another device would, which may yet have to move their shipment. */
  movePickUps(storeId: string, { leavesShipment = false } = {}) {
    const basket = findBasket(shop);
    const pickUps = basket?.lines.filter((line) => line.storeId) ?? [];
    for (const line of pickUps) line.storeId = storeId;
    if (basket && pickUps.length > 0 && !leavesShipment) basket.pickUpStoreId = storeId;
  },

  /** Orders a basket as the website would, with one more of each of its things. */
  orderOnWebsite(customerId?: string) {
    const basket = findBasket(shop, customerId);
    if (!basket) throw new Error('There is no basket.');
    for (const line of basket.lines) line.quantity += 1;
    const { number: giftCardNumber } = shopSamples.giftCards.large;
    const { total: amount } = priceBasket(shop, basket);
    basket.payments = [{ method: 'GIFT_CERTIFICATE', id: newId(), giftCardNumber, amount }];
    return placeOrder(shop, basket, {});
  },

  /** Has the latest order fail after all. Its basket is gone all the same. */
  failOrder() {
    const order = shop.orders.pop();
    if (!order) throw new Error('There is no order.');
    shop.failedOrders.push(order);
    shop.charges = shop.charges.filter(({ orderNumber }) => orderNumber !== order.number);
  },

  /** A customer's basket with its totals. Without a customer: the newest basket, a filled one first. */
  readBasket(customerId?: string) {
    const basket = findBasket(shop, customerId);
    return basket && summarize(shop, basket);
  },
});
