import { toFaq } from '@/foundation/destinations/web';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { setRedirectAccountTabAction } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { useLinkFlag } from './useLinkFlag';

/**
 * The support link opens the support page over the account, and for a member the FAQ over that. Either page may be the one
 * that the shopper looks at once the account has been read.
 */
export function useFaqLink(): void {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const isMember = useAppSelector(getIsLoggedIn);
  const [isAskedFor, forget] = useLinkFlag(AsyncStorageKeys.DeeplinkedAccountFaq);

  useWhenInView(isAskedFor && isMember, () => {
    forget();
    setRedirectAccountTabAction(dispatch, AccountTabId.Settings);
    void navigator.open(...toFaq());
  });
}
