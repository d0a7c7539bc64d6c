/*
 * Reports adding, moving and removing wishlist items, with the login fields from loginState and
 * one products entry per hit. Adding and moving build that entry through itemEntry, which includes
 * eVars; removal writes it without them.
 */
import { normalizeWishlistItemAnalyticsProperties } from '@/analytics/hits/analyticsProducts';
import { getWishlistItemAnalyticsEvars } from '@/analytics/hits/eVars';
import { customAdobeSerializeProduct } from '@/analytics/hits/productsString';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import { actionEvent, loginState } from './defineEvent';

/**
 * Price and title come from the item itself, while the product record feeds price type and stock.
 * An undefined product is allowed and leaves those two variables empty.
 */
const itemEntry = (item: ProductListItem, product: NormalizedProduct | undefined) =>
  customAdobeSerializeProduct({
    ...normalizeWishlistItemAnalyticsProperties(item),
    eVars: getWishlistItemAnalyticsEvars(item, product),
  });

export const wishlistAddAnalyticsEvent = actionEvent(
  'Wishlist Add',
  (item: ProductListItem, product: NormalizedProduct | undefined, userId?: string) => ({
    ...loginState(userId),
    actionName: 'wishlistAdd',
    '&&products': itemEntry(item, product),
    '&&events': 'event110',
  }),
);

export const wishlistMoveToBagAnalyticsEvent = actionEvent(
  'Wishlist Move to Bag',
  (item: ProductListItem, product: NormalizedProduct | undefined, userId?: string) => ({
    ...loginState(userId),
    actionName: 'wishlistToBag',
    '&&products': itemEntry(item, product),
    '&&events': 'event269',
  }),
);

/**
 * No product record is asked for, so the entry stops at the basic fields.
 */
export const wishlistProductRemovalAnalyticsEvent = actionEvent(
  'Wishlist Product Removal',
  (item: ProductListItem, userId?: string) => ({
    ...loginState(userId),
    actionName: 'wishlistRemove',
    '&&products': customAdobeSerializeProduct(normalizeWishlistItemAnalyticsProperties(item)),
    '&&events': 'event270',
  }),
);
