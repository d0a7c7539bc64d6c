/*
 * Wraps the wishlist's add and remove in handlers that can be called by name. A handler first
 * waits for the wish list's id, which loads the list if need be, and then reads the customer and
 * the items from the state as it is by then.
 */
import { registerExternalAction } from '@/framework/app/registries';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistItems } from '@/state/selectors/wishlist';
import { addToProductList } from './addToProductList';
import { requireWishlistId } from './fetchProductLists';
import { removeFromProductList } from './removeFromProductList';

type WishlistChange = (store: AppStore, listId: string, productId: string) => Promise<void>;

const add: WishlistChange = ({ dispatch, getState }, listId, productId) =>
  addToProductList(dispatch, listId, productId, getCustomerId(getState()));

const remove: WishlistChange = async ({ dispatch, getState }, listId, productId) => {
  // One product can have several items, such as a gift card saved under two ids. They are taken
  // from the state once, before the first removal changes it.
  for (const { id } of getWishlistItems(getState(), productId))
    await removeFromProductList(dispatch, listId, id, getCustomerId(getState()));
};

/** Lets editorial content put a product on the wishlist, and take it off. */
export async function registerExternalActions<App extends Pick<RunningApp, 'store'>>(app: App): Promise<App> {
  const { store } = app;
  const handlerFor = (change: WishlistChange) => async (productId: unknown) => {
    // The id comes in untyped, and a value that is not a string is ignored without an error.
    if (store && typeof productId === 'string')
      await change(store, await requireWishlistId(store), productId);
  };

  registerExternalAction('addToProductList', handlerFor(add));
  registerExternalAction('removeFromProductList', handlerFor(remove));
  return app;
}
