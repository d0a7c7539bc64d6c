import { logError } from '@/foundation/errors/logError';
import type { AppStore } from '@/framework/app/types';
import { onReturn } from '@/platform/appState/onReturn';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { fetchAccount } from '@/state/account/fetchAccount';
import { fetchOrders } from '@/state/account/orders';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId, getCustomerNumber } from '@/state/selectors/account';

const LONG_ABSENCE_MS = 30 * 60_000;

/** In a long absence a member may have ordered, or changed the account, on another device. */
export const startReturnListener = ({ dispatch, getState }: AppStore): Unsubscribe =>
  onReturn((absence) => {
    const customerId = getCustomerId(getState());
    if (!customerId || absence < LONG_ABSENCE_MS) return;
    fetchAccount(dispatch).catch(logError);
    fetchOrders(dispatch, getCustomerNumber(getState())).catch(logError);
    fetchProductLists(dispatch, customerId).catch(logError);
  });
