import type { CustomerAccount } from '@/commerce/records/customer';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { getAccount, getAccountError } from '@/state/selectors/account';

/** Who shops, for what stands in a member's place until that is known, or says that it could not be read. */
export function useAccountRead(): Read<CustomerAccount> {
  const store = useAppStore();
  const value = useAppSelector(getAccount) ?? undefined;
  const error = useAppSelector(getAccountError);
  return useSliceRead('account', { value, error }, () => resumeMemberSession(store));
}
