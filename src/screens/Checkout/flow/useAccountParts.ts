import { skipToken, useQuery } from '@tanstack/react-query';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccountAddresses, getEmail } from '@/state/selectors/account';

/** Has the member's saved cards and addresses read, also of one who signs in here: then once the bag has come over. */
export function useAccountParts(signedInHere: boolean) {
  const dispatch = useAppDispatch();
  const email = useAppSelector(getEmail);
  const addresses = useAppSelector(getAccountAddresses);
  useQuery({
    queryKey: ['checkoutCards', email, signedInHere],
    queryFn: email ? () => fetchSavedPayments(dispatch).then(() => null) : skipToken,
    notifyOnChangeProps: [],
  });
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['checkoutAddresses', email, signedInHere],
    queryFn: email ? () => fetchSavedAddresses(dispatch).then(() => null) : skipToken,
  });
  return { accountAddressesLoading: isLoading, addressBook: { data: addresses, error, refetch } };
}
