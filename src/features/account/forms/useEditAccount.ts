/*
 * Sends a member's changes through `editAccount`, then leaves the form by way of `useLeaveForm`. A
 * rejected edit is logged and raises the flag instead of reaching the caller.
 */
import { useQuery } from '@tanstack/react-query';
import type { AccountChanges } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { fetchAccount } from '@/state/account/fetchAccount';
import { editAccount } from '@/state/account/profile';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { useLeaveForm } from './useLeaveForm';

/** Saves changes to the member's record, which is read anew meanwhile. A failure raises `hasFailed` for a while. */
export function useEditAccount(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(getCustomerId);
  const [hasFailed, setFailed] = useTimedFlag();
  // Run for what `fetchAccount` does with `dispatch`; the query's own result is not read here.
  useQuery({ queryKey: ['account'], queryFn: () => fetchAccount(dispatch) });
  const finish = useLeaveForm(onSaved);

  async function save(changes: AccountChanges) {
    // Without a customer id nothing is sent and the flag stays as it is.
    if (!customerId) return;
    setFailed(false);
    try {
      await editAccount(dispatch, customerId, changes);
      finish();
    } catch (error) {
      logError(error);
      setFailed(true);
    }
  }

  return { hasFailed, save };
}
