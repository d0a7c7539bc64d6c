import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { fetchOrders } from '@/state/account/orders';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getAccountOrdersDetails, getCustomerNumber } from '@/state/selectors/account';

/** The member's orders, which the launch or the sign-in has begun to load. */
export function useOrderHistory() {
  const { dispatch, getState } = useAppStore();
  const history = useAppSelector(getAccountOrdersDetails);
  useReadAgain(history?.error ? undefined : history?.value, () =>
    fetchOrders(dispatch, getCustomerNumber(getState())),
  );
  return useSliceRead('orders', history, () => fetchOrders(dispatch, getCustomerNumber(getState()), true));
}
