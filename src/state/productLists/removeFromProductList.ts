import type { Dispatch } from 'redux';
import { wishlistProductRemovalAnalyticsEvent } from '@/analytics/events/wishlist';
import { readAppState } from '@/analytics/hits/readAppState';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { asyncAction } from '@/state/async/asyncAction';
import { getWishlistItem } from '@/state/selectors/wishlist';
import { GuestWishlist } from './GuestWishlist';
import { productListsActions } from './productListsActions';

/** A member's removal is reported to analytics only when `listItem` is given. */
export async function removeFromProductList(
  dispatch: Dispatch,
  listId: string,
  listItemId: string,
  customerId?: string,
  listItem?: ProductListItem,
): Promise<void> {
  async function remove() {
    if (!customerId || listId === GUEST_WISH_LIST_ID) {
      const state = await readAppState();
      const wish = state && getWishlistItem(state, listItemId);
      await GuestWishlist.removeItem(listItemId);
      if (wish) wishlistProductRemovalAnalyticsEvent(wish);
    } else {
      await commerceDataSource.deleteItemFromProductList(listId, listItemId);
      if (listItem) wishlistProductRemovalAnalyticsEvent(listItem, customerId);
    }
    return { listId, listItemId };
  }
  await withPlainFailure(() =>
    asyncAction(remove(), productListsActions.removeItemFromList, dispatch, { silent: true }),
  );
}
