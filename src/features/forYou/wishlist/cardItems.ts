/*
 * Turns the wishlist in the store into what its card draws, and an item of that card into what the
 * product page needs to open. The group type found with the picture travels in the item, so that
 * pageOf can hand it on.
 */
import { createSelector } from 'reselect';
import { getPreselectedColor, getProductCardImage } from '@/commerce/products/cardImages';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import type { ProductOpening } from '@/features/engagement/AnimatedScreen/types';
import { getProductContentSelector } from '@/state/selectors/product';
import { getWishlistData } from '@/state/selectors/wishlist';
import type { AppState } from '@/state/types';

export interface WishlistCardItem {
  /**
   * Its id is what a removal needs; the product's id serves for opening the page.
   */
  listItem: ProductListItem;
  product: NormalizedProduct;
  uri: string;
  groupType?: string;
}

/** The wishlist's items that have a product with a picture. */
export const getWishlistCardItems = createSelector(
  [getWishlistData, (state: AppState) => getProductContentSelector(state).giftCards],
  (wishlist, giftCards): WishlistCardItem[] =>
    wishlist?.items.flatMap((listItem) => {
      const { product } = listItem;
      // An empty array makes flatMap drop the item, here and below for a missing picture. The card
      // can therefore hold fewer items than the wishlist, and shows ideas if none is left.
      if (!product) return [];
      const { uri, groupType } = getProductCardImage(
        product,
        giftCards?.virtual?.image,
        giftCards?.traditional?.image,
      );
      return uri ? [{ listItem, product, uri, groupType }] : [];
    }) ?? [],
);

/** Which page an item opens, and with what chosen. A product sold in fits opens as its set, where that is known. */
export function pageOf(
  { product, groupType }: WishlistCardItem,
  setIds: Record<string, string>,
): Pick<ProductOpening, 'item' | 'productId' | 'preselectedProductData'> {
  // The set and the fit go together. If product "12" has fits and setIds maps it to "S1", the page
  // opens "S1" with the fit chosen; without that entry it opens "12" and no fit is passed.
  const setId = product.c_tamselFits ? setIds[product.id] : undefined;
  return {
    item: product,
    productId: setId ?? product.id,
    preselectedProductData: {
      colorValue: getPreselectedColor(product),
      imageSceneGroupType: groupType,
      tamselFit: setId ? product.c_tamselFits : undefined,
      variantId: product.type?.variant ? product.id : undefined,
      productFindingMethod: 'wishlist',
    },
  };
}
