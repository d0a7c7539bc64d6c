/*
 * Turns a wishlist item into a product page destination, using the sets that the app state has
 * gathered for products sold in fits.
 */
import { readAppState } from '@/analytics/hits/readAppState';
import { getPreselectedColor } from '@/commerce/products/cardImages';
import type { ProductListItem } from '@/commerce/records/productList';
import { toProduct } from '@/foundation/destinations/product';
import type { Navigator } from '@/framework/navigator/types';

/** Opens a list item's product page with the item's choices made. A product sold in fits opens as its set. */
export async function goToProductListItemDetailsScreen(
  navigator: Pick<Navigator, 'open'>,
  { id: listItemId, productId, product, c_customPrice }: ProductListItem,
  addToBag = false,
  listId?: string,
): Promise<void> {
  if (!productId) return;

  const state = await readAppState();
  // Undefined until updateProductDetailsData has mapped the product. The page then opens on
  // productId itself, with no fit preselected.
  const setId = product?.c_tamselFits ? state?.productLists.productSetsCollection[productId] : undefined;
  // A condition that fails spreads nothing, so its option is absent rather than undefined. An
  // amount of 50 goes along as the text '50'.
  await navigator.open(
    ...toProduct(setId ?? productId, {
      ...(setId && { preselectedTamselFit: product?.c_tamselFits }),
      ...(product?.type?.variant && { preselectedVariantID: productId }),
      ...(product && { preselectedColorValue: getPreselectedColor(product) }),
      ...(c_customPrice && { preselectedPDPAmount: String(c_customPrice) }),
      ...(addToBag && { addToBagFromWishlistMode: { listId, listItemId } }),
      productFindingMethod: 'wishlist',
    }),
  );
}
