import { useEffect, useRef } from 'react';
import { useChangeAppIconModal } from '@/features/appIcon/useChangeAppIconModal';
import { type AccountRouteData, toAccount } from '@/foundation/destinations/account';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useRouteData, useRouteQuery } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useIsVisible } from '@/platform/navigation/hooks';
import { useLatest } from '@/platform/utils/useLatest';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { AccountGuest } from './guest/AccountGuest';
import { AccountLanding } from './landing/AccountLanding';

function useRedirectPath() {
  const { open } = useNavigator();
  const routeData = useRouteData<AccountRouteData>();

  useEffect(() => {
    if (routeData.redirectPath) void open(routeData.redirectPath);
  }, [routeData, open]);
}

/** A link can ask for the icon chooser. Afterwards the tab is opened again without the query. */
function useAppIconRequest(componentId: string) {
  const { open } = useNavigator();
  const showChangeAppIconModal = useLatest(useChangeAppIconModal());
  const isAsked = useRouteQuery().openIconModal === 'true' && featureEnabled(Features.APP_ICONS);
  const isVisible = useIsVisible(componentId);
  const isShowing = useRef(false);

  useEffect(() => {
    // The screen comes back into view while the chooser is closing.
    if (!isAsked || !isVisible || isShowing.current) return;
    isShowing.current = true;
    showChangeAppIconModal
      .current()
      .then(() => open(...toAccount()))
      .catch(logError)
      .finally(() => {
        isShowing.current = false;
      });
  }, [isAsked, isVisible, open, showChangeAppIconModal]);
}

/** The account tab's first screen. Signing in or out swaps its page in place. */
export function Account({ componentId }: ScreenProps) {
  useRedirectPath();
  useAppIconRequest(componentId);
  const Page = useAppSelector(getIsLoggedIn) ? AccountLanding : AccountGuest;
  return <Page componentId={componentId} />;
}
