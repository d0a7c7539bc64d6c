/*
 * Gives the page's two reloads, orders alone or orders followed by product lists, with a running
 * flag for each. The ids are read from the store when a reload starts, not when the page renders.
 */
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { recordFailure } from '@/platform/failures/recordFailure';
import { fetchOrders } from '@/state/account/orders';
import { useAppStore } from '@/state/hooks';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId, getCustomerNumber } from '@/state/selectors/account';

/** The page's reloads. One that fails says nothing, and the page keeps what it shows. */
export function useAccountRefresh() {
  const { dispatch, getState } = useAppStore();
  const pull = useOneAtATime();
  const ordersReload = useOneAtATime();

  async function reloadOrders() {
    const customerNumber = getCustomerNumber(getState());
    // Without a customer number nothing is fetched. The failure is caught here, so a pull goes on
    // to the product lists even when the orders fail.
    if (customerNumber)
      await ordersReload.runAlone(() => fetchOrders(dispatch, customerNumber)).catch(recordFailure);
  }

  function onRefreshAccountData() {
    const customerId = getCustomerId(getState());
    if (!customerId) return;
    void pull.runAlone(async () => {
      await reloadOrders();
      // The customer may have changed while the orders were loading; the lists are then not
      // fetched for the earlier one.
      if (getCustomerId(getState()) === customerId)
        await fetchProductLists(dispatch, customerId).catch(recordFailure);
    });
  }

  return {
    refreshing: pull.isRunning,
    ordersDataRefreshing: ordersReload.isRunning,
    reloadOrders,
    onRefreshAccountData,
  };
}
