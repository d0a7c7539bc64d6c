import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { fetchOrders } from '@/state/account/orders';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { getAccountOrdersDetails, getCustomerNumber } from '@/state/selectors/account';

/** The member's orders, which the launch or the sign-in has begun to load. An order placed elsewhere is drawn on return. */
export function useOrderHistory() {
  const { dispatch, getState } = useAppStore();
  const value = useAppSelectorInView(getAccountOrdersDetails)?.value;
  const error = useAppSelector((state) => getAccountOrdersDetails(state)?.error);
  useReadAgain(error ? undefined : value, () => fetchOrders(dispatch, getCustomerNumber(getState())));
  return useSliceRead('orders', { value, error }, () =>
    fetchOrders(dispatch, getCustomerNumber(getState()), true),
  );
}
