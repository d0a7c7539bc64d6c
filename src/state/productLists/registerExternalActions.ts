import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { registerExternalAction } from '@/framework/app/registries';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistId, getWishlistItem } from '@/state/selectors/wishlist';
import { addToProductList } from './addToProductList';
import { fetchProductLists } from './fetchProductLists';
import { removeFromProductList } from './removeFromProductList';

type WishlistChange = (
  store: AppStore,
  listId: string,
  productId: string,
  customerId?: string,
) => Promise<void>;

const add: WishlistChange = ({ dispatch }, listId, productId, customerId) =>
  addToProductList(dispatch, listId, productId, customerId);

const remove: WishlistChange = async ({ dispatch, getState }, listId, productId, customerId) => {
  const item = getWishlistItem(getState(), productId);
  if (item) await removeFromProductList(dispatch, listId, item.id, customerId);
};

/** Lets editorial content put a product on the wishlist, and take it off. */
export async function registerExternalActions<App extends Pick<RunningApp, 'store'>>(app: App): Promise<App> {
  const { store } = app;
  const handlerFor = (change: WishlistChange) => async (productId: unknown) => {
    if (!store || typeof productId !== 'string') return;

    const customerId = getCustomerId(store.getState());
    const listId = getWishlistId(store.getState());
    const isWaitingForMemberLists = customerId && listId === GUEST_WISH_LIST_ID;
    if (!isWaitingForMemberLists) await change(store, listId, productId, customerId);
    await fetchProductLists(store.dispatch);
  };

  registerExternalAction('addToProductList', handlerFor(add));
  registerExternalAction('removeFromProductList', handlerFor(remove));
  return app;
}
