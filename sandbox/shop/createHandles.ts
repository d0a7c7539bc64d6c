import { findBasketOf, openBasket } from './baskets/baskets';
import { addLine, newLine } from './baskets/lines';
import { priceBasket } from './baskets/priceBasket';
import { withoutStyleAnswers } from './customers/styleQuiz';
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

  /** A customer's basket with its totals. Without a customer: the newest basket, a filled one first. */
  readBasket(customerId?: string) {
    const newestFirst = [...shop.baskets.values()].reverse();
    const basket = customerId
      ? findBasketOf(shop, customerId)
      : (newestFirst.find(({ lines }) => lines.length > 0) ?? newestFirst[0]);
    return basket && summarize(shop, basket);
  },
});
