/*
 * Shows the sign-in form in the shared auth frame. The route data is split in two: the monitoring
 * action goes to useLeaveAction, and the rest becomes the form's props.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { AuthScreenFrame } from '@/features/signIn/AuthScreenFrame';
import { useLeaveAction } from '@/features/signIn/monitoring';
import { SignInContainer } from '@/features/signIn/password/SignInContainer';
import type { SignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function SignIn({ componentId }: ScreenProps) {
  // Taking dynaAction out here keeps it from being spread into SignInContainer with the other
  // route data.
  const { dynaAction, ...data } = useRouteData<SignInRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'signin', 'account');
  useLeaveAction(dynaAction);

  return (
    <AuthScreenFrame componentId={componentId} title={string(keys.checkout.signIn)}>
      <SignInContainer {...data} />
    </AuthScreenFrame>
  );
}
