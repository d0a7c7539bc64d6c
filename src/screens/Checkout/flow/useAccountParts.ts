import { skipToken, useQuery } from '@tanstack/react-query';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccountAddresses, getEmail } from '@/state/selectors/account';

/** Has the member's saved cards and addresses read, also of one who signs in here. */
export function useAccountParts() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(getEmail);
  const addresses = useAppSelector(getAccountAddresses);
  useQuery({
    queryKey: ['checkoutCards', email],
    queryFn: email ? () => fetchSavedPayments(dispatch).then(() => null) : skipToken,
    notifyOnChangeProps: [],
  });
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['checkoutAddresses', email],
    queryFn: email ? () => fetchSavedAddresses(dispatch).then(() => null) : skipToken,
  });
  return { accountAddressesLoading: isLoading, addressBook: { data: addresses, error, refetch } };
}
