import { logError } from '@/foundation/errors/logError';
import type { AppStore } from '@/framework/app/types';
import { onReturn } from '@/platform/appState/onReturn';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { fetchAccount } from '@/state/account/fetchAccount';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { resumeMemberSession } from './resumeMemberSession';

const HALF_AN_HOUR = 30 * 60_000;

/**
 * Meanwhile the bag may have changed in another tab or on another device, or its prices and stock. In half an hour a
 * member may have ordered, or changed the account, too.
 */
export function startReturnListener(store: AppStore): Unsubscribe {
  const { dispatch, getState } = store;
  let readAt = Date.now();
  return onReturn(() => {
    if (getCart(getState())) void catchUpWithBasket(dispatch);
    const customerId = getCustomerId(getState());
    if (!customerId) return void resumeMemberSession(store);
    if (Date.now() - readAt < HALF_AN_HOUR) return;
    fetchAccount(dispatch).then(() => {
      readAt = Date.now();
    }, logError);
    fetchProductLists(dispatch, customerId).catch(logError);
  });
}
