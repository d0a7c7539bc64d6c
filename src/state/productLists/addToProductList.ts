import type { Dispatch } from 'redux';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { wishlistAddAnalyticsEvent } from '@/analytics/events/wishlist';
import { withPlainFailure } from '@/commerce/client/errors';
import type { NormalizedProduct } from '@/commerce/records/product';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { asyncAction } from '@/state/async/asyncAction';
import { addListItem, findListItem } from './addListItem';
import { GuestWishlist } from './GuestWishlist';
import { type CustomPrice, listItemBody, requireListProduct } from './newListItem';
import { productListsActions } from './productListsActions';
import { updateProductDetailsData } from './updateProductDetailsData';

/** Without a customer id, the product goes on the guest list. */
export async function addToProductList(
  dispatch: Dispatch,
  listId: string,
  productId: string,
  customerId?: string,
  customPrice?: CustomPrice,
  knownProduct?: NormalizedProduct,
): Promise<void> {
  async function addToMemberList(memberId: string) {
    const [product, held] = await Promise.all([
      requireListProduct(productId, knownProduct),
      findListItem(memberId, listId, productId),
    ]);
    const item = held ?? (await addListItem(memberId, listId, listItemBody(productId, customPrice)));
    if (!item.id || !item.productId)
      throw new Error('AddItemToProductList request return incorrect response data');
    const listItem = { ...item, product };
    wishlistAddAnalyticsEvent(listItem, product, memberId);
    afLogAddToWishlist(product);
    return { listId, listItem };
  }

  const addToGuestList = async () => ({
    listId: GUEST_WISH_LIST_ID,
    listItem: await GuestWishlist.addItem(productId, customPrice, knownProduct),
  });

  const adding = customerId && listId !== GUEST_WISH_LIST_ID ? addToMemberList(customerId) : addToGuestList();
  const { listItem } = await withPlainFailure(() =>
    asyncAction(adding, productListsActions.addItemToList, dispatch, { silent: true }),
  );
  BrazeAnalyticsSingleton.getInstance()?.addToWishlist(productId, listItem, listItem.product).catch(logError);
  void updateProductDetailsData(dispatch, [listItem.product]);
}
