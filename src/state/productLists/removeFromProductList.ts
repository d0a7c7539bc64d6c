/*
 * Takes an item off the guest's list or a member's in one turn of the session queue, and then off
 * the store. A removal that fails rejects before analytics and the success action are reached, so
 * the item goes on being shown.
 */
import type { Dispatch } from 'redux';
import { wishlistProductRemovalAnalyticsEvent } from '@/analytics/events/wishlist';
import { readAppState } from '@/analytics/hits/readAppState';
import { withPlainFailure } from '@/commerce/client/errors';
import type { ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { asyncAction } from '@/state/async/asyncAction';
import { getWishlistItem } from '@/state/selectors/wishlist';
import { GuestWishlist } from './GuestWishlist';
import { inTurn } from './inTurn';
import { memberList } from './memberList';
import { productListsActions } from './productListsActions';

/** A member's removal is reported to analytics only when `listItem` is given. */
export async function removeFromProductList(
  dispatch: Dispatch,
  listId: string,
  listItemId: string,
  customerId?: string,
  listItem?: ProductListItem,
): Promise<void> {
  const memberId = listId === GUEST_WISH_LIST_ID ? undefined : customerId;
  const list = memberId ? memberList(memberId, listId) : GuestWishlist;

  async function remove() {
    // A guest's wish is looked up by its item id while the store still holds it. For a member the
    // state is not read, and the wish is the one passed in.
    const state = memberId ? undefined : await readAppState();
    const wish = state ? getWishlistItem(state, listItemId) : listItem;
    await list.removeItem(listItemId);
    if (wish) wishlistProductRemovalAnalyticsEvent(wish, memberId);
    return { listId, listItemId };
  }
  await withPlainFailure(() =>
    inTurn(() => asyncAction(remove(), productListsActions.removeItemFromList, dispatch, { silent: true })),
  );
}
