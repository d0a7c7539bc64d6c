import type { Dispatch } from 'redux';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { wishlistAddAnalyticsEvent } from '@/analytics/events/wishlist';
import { wrapFailure } from '@/commerce/client/errors';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { untilSignOut } from '@/state/account/memberSession';
import { addListItem } from './addListItem';
import { GuestWishlist } from './GuestWishlist';
import { type CustomPrice, listItemBody, requireListProduct } from './newListItem';
import { productListsActions } from './productListsActions';
import { updateProductDetailsData } from './updateProductDetailsData';

function announceItem(
  dispatch: Dispatch,
  listId: string,
  listItem: ProductListItem,
  product: NormalizedProduct,
): void {
  dispatch({ type: productListsActions.addItemToList.done, listId, listItem });
  BrazeAnalyticsSingleton.getInstance()?.addToWishlist(listItem.productId, listItem, product).catch(logError);
  void updateProductDetailsData(dispatch, [product]);
}

/** Without a customer id, the product goes on the guest list. */
export async function addToProductList(
  dispatch: Dispatch,
  listId: string,
  productId: string,
  customerId?: string,
  customPrice?: CustomPrice,
  knownProduct?: NormalizedProduct,
): Promise<void> {
  try {
    if (!customerId || listId === GUEST_WISH_LIST_ID) {
      const { items } = await GuestWishlist.addItem(productId, customPrice, knownProduct);
      const item = items.find((candidate) => candidate.productId === productId);
      if (item?.product?.id) announceItem(dispatch, GUEST_WISH_LIST_ID, item, item.product);
      return;
    }

    const report = untilSignOut(dispatch);
    const product = await requireListProduct(productId, knownProduct);
    const item = {
      ...(await addListItem(customerId, listId, listItemBody(productId, customPrice))),
      product,
    };
    if (!item.id || !item.productId)
      throw new Error('AddItemToProductList request return incorrect response data');

    announceItem(report, listId, item, product);
    wishlistAddAnalyticsEvent(item, product, customerId);
    afLogAddToWishlist(product);
  } catch (error) {
    dispatch({ type: productListsActions.addItemToList.fail, error });
    throw wrapFailure(error);
  }
}
