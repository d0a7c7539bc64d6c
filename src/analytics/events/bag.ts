/*
 * Reports what happens to the shopping bag: its screen views, line changes, additions, creation
 * and checkout steps. Small builders hold the common shapes, one for screen views, one for
 * single-line events and one for totals, and the exported events fill in names and counters. Cart
 * records are first normalized and then serialized into the products string. Cart creation differs
 * by reading the cart from app state, where the others take their data as arguments.
 */
import {
  amountText,
  normalizeCartItemAnalyticsProperties,
  normalizeCartItemsAnalyticsProperties,
} from '@/analytics/hits/analyticsProducts';
import { customAdobeSerializeProduct, customAdobeSerializeProducts } from '@/analytics/hits/productsString';
import { readAppState } from '@/analytics/hits/readAppState';
import { neverRejecting } from '@/analytics/neverFailing';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { getCustomerId } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { actionEvent, commonActionEvent, loginState } from './defineEvent';
import { sendScreenView } from './screenViews';

/** The screen view of a screen that shows the bag's lines. */
export const bagScreenView = (screenName: string, pageType: string, events: string) =>
  neverRejecting(
    async (
      cart: NormalizedCart | null | undefined,
      pageHierarchy: string = '',
      previousPageName?: string,
      userId?: string,
    ) => {
      // A null cart passes undefined for both lists, so the screen view is still attempted for a
      // bag that has not loaded.
      const products = normalizeCartItemsAnalyticsProperties(cart?.items, cart?.productDetails, true);
      await sendScreenView(
        { screenName, pageType, pageHierarchy, previousPageName, userId },
        { '&&products': customAdobeSerializeProducts(products), '&&events': events },
      );
    },
  );

/**
 * A missing or empty total becomes the text '0' and a missing count the number 0, so both fields
 * are present for an empty bag.
 */
export const bagTotals = (cartId: string, total?: string, itemCount?: number, userId?: string) => ({
  identifier: cartId,
  ...loginState(userId),
  totalPrice: total || '0',
  totalQuantity: itemCount ?? 0,
});

/**
 * Fixes the hit name and counters up front; the returned sender takes one cart line and serializes
 * that line alone, not the whole bag.
 */
const lineEvent = (hitName: string, events: string) =>
  actionEvent(hitName, (line: CartItem, userId?: string) => ({
    ...loginState(userId),
    '&&products': customAdobeSerializeProduct(normalizeCartItemAnalyticsProperties(line)),
    '&&events': events,
  }));

export const cartScreenViewEvent = bagScreenView('Shopping Bag', 'cart', 'scView');

export const cartItemEditAnalyticsEvent = lineEvent('Cart item Edit', 'event46');
export const cartRemovalAnalyticsEvent = lineEvent('cartRemove', 'scRemove');
export const selectGiftBoxAnalyticsEvent = lineEvent('cartGiftBox', 'event104');
export const selectGiftMessageAnalyticsEvent = lineEvent('cartGiftMessage', 'event103');

export const addToBagFromPdpAnalyticsEvent = actionEvent(
  'Add to bag from PDP',
  (
    variantId: string,
    masterId: string,
    name: string,
    price: string,
    quantity: number,
    priceType?: string,
    findingMethod?: string,
  ) => {
    // Used twice, at the top level of the hit and inside the products string, which keeps the two
    // in agreement. The identifier is the master ID; the variant travels in eVar28.
    const fields = { identifier: masterId, name, price, quantity };
    // Empty text falls back as well as undefined, giving 'browse' and 'basic'. With master 'M1'
    // and name 'Polo', eVar149 is 'M1:Polo'. These values go into the serialized product and not
    // beside it.
    const eVars = {
      eVar20: findingMethod || 'browse',
      eVar22: name,
      eVar24: priceType || 'basic',
      eVar25: 'IN_STOCK',
      eVar28: variantId,
      eVar149: `${masterId}:${name}`,
    };
    return {
      ...fields,
      '&&products': customAdobeSerializeProduct({ ...fields, eVars }),
      '&&events': 'event102,scAdd',
    };
  },
);

export const cartCreationAnalyticsEvent = commonActionEvent('Cart creation', async () => {
  const state = await readAppState();
  // State may be absent. The event then still goes ahead with an empty cart ID and a quantity of
  // 0.
  const cart = state && getCart(state);
  return {
    ...bagTotals(cart?.id ?? '', amountText(cart?.total), cart?.itemCount, state && getCustomerId(state)),
    '&&events': 'scOpen',
  };
});

/**
 * Takes its parameter list from bagTotals, so a change to that signature reaches callers of this
 * event too.
 */
export const miniCartCheckoutClickAnalyticsEvent = actionEvent(
  'Mini cart checkout click',
  (...totals: Parameters<typeof bagTotals>) => ({
    ...bagTotals(...totals),
    '&&events': 'event19',
  }),
);

/**
 * Sends the quantity as text, '3' where the mini cart event sends 3. The override must stay after
 * the spread, or the number from bagTotals would win.
 */
export const ecoPackagingSelectedAnalyticsEvent = commonActionEvent(
  'Eco packaging selected',
  (cartId: string, total?: string, itemCount?: number, userId?: string) => ({
    ...bagTotals(cartId, total, itemCount, userId),
    totalQuantity: String(itemCount ?? 0),
    '&&events': 'event86',
  }),
);
