import { afLogAddToCart } from '@/analytics/attribution/AfLogEvents';
import { addToBagFromPdpAnalyticsEvent } from '@/analytics/events/bag';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import { reportCartAction } from '@/analytics/monitoring/reporters';
import {
  getCustomPropertiesForATCRequest,
  getPersonalizeOptionItemsForATCRequest,
} from '@/commerce/products/personalization';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant, Personalization } from '@/commerce/records/selection';
import type { VariantsFullData } from '@/features/product/ProductPage/selection/useVariantsFullData';
import type { PersonalizedProducts, WishlistOrigin } from '@/features/product/ProductPage/types';
import { MAX_STOCK_LEVEL_DEFAULT } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import type { AppStore } from '@/framework/app/types';
import { addMultiVariantsToCart, localDeliveryZipCode } from '@/state/cart/addMultiVariantsToCart';
import { addToCart } from '@/state/cart/addToCart';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import { getMaxStockLevel } from '@/state/selectors/product';

/** What a page knows at the moment of an add, beside the variants to add. */
export interface AddContext {
  originalProduct: NormalizedProduct;
  selectedProduct: NormalizedProduct;
  personalizedProducts: PersonalizedProducts;
  selectedPersonalizeOptions?: Personalization;
  variantsFullData: VariantsFullData;
  productFindingMethod?: string;
  addToBagFromWishlistMode?: WishlistOrigin;
}

/** The add stands even when the item cannot be taken off the list. */
export async function handleAddToBagFromWishlistMode(
  store: AppStore,
  { listId, listItemId }: WishlistOrigin = {},
) {
  if (!listId || !listItemId) return;
  await removeFromProductList(store.dispatch, listId, listItemId, getCustomerId(store.getState())).catch(
    logError,
  );
}

/** What follows the add of one unit: its reports, and the end of the wish for it. */
export async function completeAdd(
  store: AppStore,
  page: Pick<
    AddContext,
    'originalProduct' | 'selectedProduct' | 'productFindingMethod' | 'addToBagFromWishlistMode'
  >,
  { id, price, priceType }: ProductVariant,
  cart: NormalizedCart,
) {
  reportCartAction(id, cart);
  await handleAddToBagFromWishlistMode(store, page.addToBagFromWishlistMode);
  void addToBagFromPdpAnalyticsEvent(
    id,
    getMasterIdForPdp(page.originalProduct),
    page.selectedProduct.title,
    price?.value.toString() ?? '0',
    1,
    priceType,
    page.productFindingMethod,
  );
}

/** Adds one unit of a variant, for pick-up when there is a store. */
export async function addVariantToBag(
  store: AppStore,
  page: AddContext,
  variant: ProductVariant,
  storeId?: string,
): Promise<NormalizedCart> {
  const { originalProduct, selectedProduct, selectedPersonalizeOptions } = page;
  const { id } = variant;
  const personalized = page.personalizedProducts[id];
  const monogram = personalized ? selectedPersonalizeOptions : undefined;

  const cart = await addToCart(store.dispatch, id, 1, {
    personalization: monogram && getPersonalizeOptionItemsForATCRequest(monogram, true),
    customProperties: getCustomPropertiesForATCRequest(
      Boolean(monogram),
      selectedPersonalizeOptions,
      selectedProduct.type?.master ? selectedProduct.id : undefined,
      originalProduct.c_ProductSet ? originalProduct.id : undefined,
    ),
    fromStoreId: monogram ? undefined : storeId,
    sddNddZipCode: localDeliveryZipCode({ id, personalized }, page.variantsFullData[id]),
  });

  await completeAdd(store, page, variant, cart);
  afLogAddToCart(originalProduct, 1);
  return cart;
}

/** Adds towels or sheets in their quantities. The cart action reports each of them itself. */
export async function addQuantitiesToBag(
  store: AppStore,
  page: AddContext,
  variants: MultiSelectedVariant[],
): Promise<NormalizedCart> {
  const state = store.getState();
  const cart = await addMultiVariantsToCart(store.dispatch, {
    items: variants.map((variant) => ({ ...variant, personalized: page.personalizedProducts[variant.id] })),
    product: page.selectedProduct,
    maxQuantity: getMaxStockLevel(state) || MAX_STOCK_LEVEL_DEFAULT,
    personalization: page.selectedPersonalizeOptions,
    deliveries: page.variantsFullData,
    productWebCategory: page.productFindingMethod,
  });
  await handleAddToBagFromWishlistMode(store, page.addToBagFromWishlistMode);
  return cart;
}
