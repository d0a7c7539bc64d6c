/*
 * Turns the page's choices into cart lines, sends them to the cart and then runs the follow-up.
 * Both add functions build lines with lineOf, wait for the cart and pass it to completeAdd, so a
 * failed add rejects before anything is reported or a wish is ended. They differ in what they
 * report: a single add is reported each time, an add in quantities only for variants the bag did
 * not hold before.
 */
import { afLogAddToCart } from '@/analytics/attribution/AfLogEvents';
import { addToBagFromPdpAnalyticsEvent } from '@/analytics/events/bag';
import { reportCartAction } from '@/analytics/monitoring/reporters';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import {
  getCustomPropertiesForATCRequest,
  getPersonalizeOptionItemsForATCRequest,
} from '@/commerce/products/personalization';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant, Personalization } from '@/commerce/records/selection';
import type { VariantsFullData } from '@/features/product/ProductPage/selection/useVariantsFullData';
import type { PersonalizedProducts, WishlistOrigin } from '@/features/product/ProductPage/types';
import { MAX_STOCK_LEVEL_DEFAULT } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import type { AppStore } from '@/framework/app/types';
import type { FilledCart } from '@/state/cart/addLines';
import { addMultiVariantsToCart } from '@/state/cart/addMultiVariantsToCart';
import { addToCart } from '@/state/cart/addToCart';
import { endWish } from '@/state/cart/wishes';
import { getCartItems } from '@/state/selectors/cart';
import { getMaxStockLevel } from '@/state/selectors/product';

/** What a page knows at the moment of an add, beside the variants to add. */
export interface AddContext {
  originalProduct: NormalizedProduct;
  selectedProduct: NormalizedProduct;
  /**
   * Looked up by variant id. A truthy entry is what lets selectedPersonalizeOptions apply to that
   * variant's line.
   */
  personalizedProducts: PersonalizedProducts;
  selectedPersonalizeOptions?: Personalization;
  variantsFullData: VariantsFullData;
  productFindingMethod?: string;
  addToBagFromWishlistMode?: WishlistOrigin;
}

/**
 * Does nothing unless both ids are present, and a page without a wishlist origin falls back to an
 * empty object. A rejection from endWish is logged and swallowed, because the cart has already
 * changed and the add must still count as done.
 */
export async function handleAddToBagFromWishlistMode(
  store: AppStore,
  { listId, listItemId }: WishlistOrigin = {},
  cart: FilledCart,
) {
  if (listId && listItemId) await endWish(store, listId, listItemId, cart).catch(logError);
}

/** What follows an add: its reports, and the end of the wish for it. */
export async function completeAdd(
  store: AppStore,
  page: Pick<
    AddContext,
    'originalProduct' | 'selectedProduct' | 'productFindingMethod' | 'addToBagFromWishlistMode'
  >,
  variants: MultiSelectedVariant[],
  cart: FilledCart,
) {
  for (const { id } of variants) reportCartAction(id, cart);
  await handleAddToBagFromWishlistMode(store, page.addToBagFromWishlistMode, cart);
  // Runs after the wish has been dealt with, and is not awaited, so the caller gets its cart
  // without waiting for these events. A variant without a price is reported as '0', one without a
  // quantity as 1.
  for (const { id, price, priceType, quantity = 1 } of variants)
    void addToBagFromPdpAnalyticsEvent(
      id,
      getMasterIdForPdp(page.originalProduct),
      page.selectedProduct.title,
      price?.value.toString() ?? '0',
      quantity,
      priceType,
      page.productFindingMethod,
    );
}

/** The line that the page's choices make of a variant: for pick-up when there is a store. */
function lineOf(page: AddContext, { id, quantity = 1 }: MultiSelectedVariant, storeId?: string) {
  const { originalProduct, selectedProduct, selectedPersonalizeOptions } = page;
  // Needs both an entry for this variant and chosen options; with either missing the line is a
  // plain one. A monogram also drops the store below, so a personalized line is never sent for
  // pick-up.
  const monogram = page.personalizedProducts[id] ? selectedPersonalizeOptions : undefined;
  const delivery = page.variantsFullData[id];
  // Either kind of eligibility is enough for the zip code. The code is withheld for any variant
  // with an entry in personalizedProducts, even when no options are chosen and monogram is
  // therefore undefined.
  const isLocal = delivery?.c_isEligibleForSDD || delivery?.c_isEligibleForNDD;
  return {
    productId: id,
    quantity,
    personalization: monogram && getPersonalizeOptionItemsForATCRequest(monogram, true),
    customProperties: getCustomPropertiesForATCRequest(
      Boolean(monogram),
      monogram,
      selectedProduct.type?.master ? selectedProduct.id : undefined,
      originalProduct.c_ProductSet ? originalProduct.id : undefined,
    ),
    fromStoreId: monogram ? undefined : storeId,
    sddNddZipCode: isLocal && !page.personalizedProducts[id] ? delivery?.c_zipCodeForSDDOrNDD : undefined,
  };
}

/** Adds one unit of a variant, for pick-up when there is a store. */
export async function addVariantToBag(
  store: AppStore,
  page: AddContext,
  variant: ProductVariant,
  storeId?: string,
): Promise<FilledCart> {
  // addToCart takes the id and quantity as separate arguments, so they are split from the rest of
  // the line.
  const { productId, quantity, ...line } = lineOf(page, variant, storeId);
  const cart = await addToCart(store.dispatch, productId, quantity, line);
  await completeAdd(store, page, [variant], cart);
  afLogAddToCart(page.originalProduct, 1);
  return cart;
}

/** Adds towels or sheets in their quantities. One that only raises a line of the bag is no news to the reports. */
export async function addQuantitiesToBag(
  store: AppStore,
  page: AddContext,
  variants: MultiSelectedVariant[],
): Promise<FilledCart> {
  const state = store.getState();
  // Comes from the state before the add. Read afterwards, the list would also hold the new
  // variants, and nothing would count as added.
  const held = getCartItems(state).map(({ productId }) => productId);
  // A maximum stock level of zero or undefined gives way to the default, since || treats both as
  // missing.
  const cart = await addMultiVariantsToCart(store.dispatch, {
    lines: variants.map((variant) => lineOf(page, variant)),
    personalization: page.selectedPersonalizeOptions,
    maxQuantity: getMaxStockLevel(state) || MAX_STOCK_LEVEL_DEFAULT,
  });
  // With A in the bag and A and B passed in, only B remains here. When all were held the list is
  // empty: no variant is reported, but completeAdd still ends the wish.
  const added = variants.filter(({ id }) => !held.includes(id));
  await completeAdd(store, page, added, cart);
  for (const { quantity = 1 } of added) afLogAddToCart(page.selectedProduct, quantity);
  return cart;
}
