import { toAccount } from '@/foundation/destinations/account';
import type { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { setRedirectAccountTabAction } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';

/** Opens the account area on one of its tabs. */
export function useOpenAccountTab(): (tab: AccountTabId) => void {
  const navigator = useNavigator();
  const dispatch = useAppDispatch();

  return (tab) => {
    setRedirectAccountTabAction(dispatch, tab);
    void navigator.open(...toAccount());
  };
}
