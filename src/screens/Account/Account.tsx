import { useEffect, useRef } from 'react';
import { UnknownMember } from '@/features/account/MembersOnly';
import { useChangeAppIconModal } from '@/features/appIcon/useChangeAppIconModal';
import { type AccountRouteData, toAccount } from '@/foundation/destinations/account';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { useRouteData, useRouteQuery } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useAppSelector } from '@/state/hooks';
import { getIsAccountKnown, getIsLoggedIn } from '@/state/selectors/account';
import type { AppState } from '@/state/types';
import { AccountFrame } from './AccountFrame';
import { AccountGuest } from './guest/AccountGuest';
import { AccountLanding } from './landing/AccountLanding';

/** The data that has led on already. The page itself starts afresh when a session ends. */
const followed = new WeakSet<object>();

function useRedirectPath() {
  const { open } = useNavigator();
  const routeData = useRouteData<AccountRouteData>();
  const { redirectPath } = routeData;

  useEffect(() => {
    if (!redirectPath || followed.has(routeData)) return;
    followed.add(routeData);
    void open(redirectPath);
  }, [routeData, redirectPath, open]);
}

/** A link can ask for the icon chooser. Afterwards the tab is opened again without the query. */
function useAppIconRequest() {
  const { open } = useNavigator();
  const showChangeAppIconModal = useChangeAppIconModal();
  const isAsked = useRouteQuery().openIconModal === 'true' && featureEnabled(Features.APP_ICONS);
  const isShowing = useRef(false);

  useWhenInView(isAsked, () => {
    // The screen comes back into view while the chooser is closing.
    if (isShowing.current) return;
    isShowing.current = true;
    showChangeAppIconModal()
      .then(() => open(...toAccount()))
      .catch(logError)
      .finally(() => {
        isShowing.current = false;
      });
  });
}

/** Stands in until it is known who shops. */
function AccountOfSomebody({ componentId }: ScreenProps) {
  const animation = useHeaderOpacityAnimation();
  return (
    <AccountFrame componentId={componentId} animation={animation} scroll={false}>
      <UnknownMember />
    </AccountFrame>
  );
}

const getPage = (state: AppState) => {
  if (getIsLoggedIn(state)) return AccountLanding;
  return getIsAccountKnown(state) ? AccountGuest : AccountOfSomebody;
};

/** The account tab's first screen. Signing in or out swaps its page in place. */
export function Account({ componentId }: ScreenProps) {
  useRedirectPath();
  useAppIconRequest();
  const Page = useAppSelector(getPage);
  return <Page componentId={componentId} />;
}
