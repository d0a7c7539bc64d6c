/*
 * Shows the form for creating an account inside the common sign-in frame and registers the screen
 * for tracking. What the caller put into the route data goes straight on to the form container.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { AuthScreenFrame } from '@/features/signIn/AuthScreenFrame';
import { JoinNowContainer } from '@/features/signIn/join/JoinNowContainer';
import type { JoinNowRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function JoinNow({ componentId }: ScreenProps) {
  // Spread into JoinNowContainer as props, so a new field in the route data reaches it without a
  // change here.
  const data = useRouteData<JoinNowRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'createaccount', 'account');

  return (
    <AuthScreenFrame componentId={componentId} title={string(keys.screenTitles.createAccount)}>
      <JoinNowContainer {...data} />
    </AuthScreenFrame>
  );
}
