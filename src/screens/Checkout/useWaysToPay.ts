import { useQuery } from '@tanstack/react-query';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { useAppStore } from '@/state/hooks';
import { getAvailablePayments, getHavePaymentsFailed } from '@/state/selectors/cart';

/** The bag loads the ways to pay. A link can pass it by, and its load may have failed. */
export function useWaysToPay(): void {
  const { dispatch, getState } = useAppStore();
  const isKnown = () => Boolean(getAvailablePayments(getState())) && !getHavePaymentsFailed(getState());
  useQuery({
    queryKey: ['waysToPay'],
    queryFn: () => fetchAvailablePayments(dispatch).then(() => null),
    initialData: () => (isKnown() ? null : undefined),
    // The store has them.
    notifyOnChangeProps: [],
  });
}
