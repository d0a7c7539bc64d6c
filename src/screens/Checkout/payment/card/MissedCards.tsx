import { skipToken, useQuery } from '@tanstack/react-query';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';

/** Reads a member's saved cards where the checkout could not, and says so while they cannot be had. */
export function MissedCards() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(getAccount);
  const areMissing = account !== null && !account.paymentInstruments;
  const { isError, refetch } = useQuery({
    queryKey: ['missedCards', account?.customerId],
    queryFn: areMissing ? () => fetchSavedPayments(dispatch).then(() => null) : skipToken,
  });

  if (!areMissing || !isError) return null;
  return <PageNotice message={string(keys.errors.paymentsSaved)} onRetry={() => void refetch()} />;
}
