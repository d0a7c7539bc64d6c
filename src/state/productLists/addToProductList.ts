/*
 * Puts a product on the guest's list or a member's, unless that list holds it already. The look-up
 * and the write share one turn of the session queue, and the store gets the item when both are
 * done. Reading the product and reporting the new wish come after that turn, so a failure there is
 * recorded and leaves the wish in place.
 */
import type { Dispatch } from 'redux';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { wishlistAddAnalyticsEvent } from '@/analytics/events/wishlist';
import { withPlainFailure } from '@/commerce/client/errors';
import { getWishedId } from '@/commerce/productLists/listItems';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import { fetchWishedProduct } from './fetchListProducts';
import { GuestWishlist } from './GuestWishlist';
import { inTurn } from './inTurn';
import { memberList } from './memberList';
import { productListsActions } from './productListsActions';

/** Without a customer id, the product goes on the guest list. What is drawn and reported of it follows. */
export async function addToProductList(
  dispatch: Dispatch,
  listId: string,
  pressedId: string,
  customerId?: string,
  customPrice?: ProductListItem['c_customPrice'],
  knownProduct?: NormalizedProduct,
): Promise<void> {
  const productId = getWishedId(pressedId);
  // The guest list's id outweighs a customer id, so a change to that list stays on the device even
  // for a signed-in shopper.
  const memberId = listId === GUEST_WISH_LIST_ID ? undefined : customerId;
  const list = memberId ? memberList(memberId, listId) : GuestWishlist;
  const wish = { productId, ...(customPrice && { c_customPrice: customPrice }) };

  async function add() {
    const held = await list.findItem(productId);
    const listItem = held ?? (await list.addItem(wish));
    return { listId: memberId ? listId : GUEST_WISH_LIST_ID, listItem, isNew: !held };
  }

  async function present({ listItem, isNew }: Awaited<ReturnType<typeof add>>) {
    const product = await fetchWishedProduct(dispatch, productId, knownProduct);
    // A product that was on the list already is still read, so that it can be drawn, but it is not
    // reported a second time.
    if (!product || !isNew) return;
    const item = { ...listItem, product };
    wishlistAddAnalyticsEvent(item, product, memberId);
    afLogAddToWishlist(product);
    await BrazeAnalyticsSingleton.getInstance()?.addToWishlist(productId, item, product);
  }

  // add() is called inside the turn, not before it. Of two quick presses on one product, the
  // second looks after the first has written, finds the item and gives isNew as false.
  const added = await withPlainFailure(() =>
    inTurn(() => asyncAction(add(), productListsActions.addItemToList, dispatch, { silent: true })),
  );
  present(added).catch(recordFailure);
}
