import { isAxiosError } from 'axios';
import type { Dispatch } from 'redux';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { wishlistAddAnalyticsEvent } from '@/analytics/events/wishlist';
import { faultOf, isRefusal, wrapFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import type { ProductListItemBody } from '@/commerce/types';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { sleep } from '@/foundation/utils/sleep';
import { untilSignOut } from '@/state/account/memberSession';
import { GuestWishlist } from './GuestWishlist';
import { type CustomPrice, listItemBody, requireListProduct } from './newListItem';
import { productListsActions } from './productListsActions';
import { updateProductDetailsData } from './updateProductDetailsData';

const CONFLICT_RETRY_DELAY_MS = 500;

const isConcurrentChange = (error: unknown) =>
  isAxiosError(error) &&
  error.response?.status === 409 &&
  faultOf(error)?.type === 'ConcurrentModificationException';

async function sendItem(listId: string, body: ProductListItemBody): Promise<ProductListItem> {
  try {
    return await commerceDataSource.customAddItemToProductList(listId, body);
  } catch (error) {
    // The backend takes one change to a list at a time.
    if (!isConcurrentChange(error)) throw error;
    await sleep(CONFLICT_RETRY_DELAY_MS);
    return commerceDataSource.customAddItemToProductList(listId, body);
  }
}

/** An add that seems to fail may only have lost its answer: its item counts when the list has it. */
async function addItem(customerId: string, listId: string, body: ProductListItemBody) {
  try {
    return await sendItem(listId, body);
  } catch (error) {
    if (isRefusal(error)) throw error;
    const list = await commerceDataSource
      .fetchProductList(customerId, listId, [body.product_id])
      .catch(() => undefined);
    const item = list?.items.find(({ productId }) => productId === body.product_id);
    if (!item) throw error;
    return item;
  }
}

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
    const item = { ...(await addItem(customerId, listId, listItemBody(productId, customPrice))), product };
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
