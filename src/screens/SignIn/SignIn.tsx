import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { AuthScreenFrame } from '@/features/signIn/AuthScreenFrame';
import { useLeaveAction } from '@/features/signIn/monitoring';
import { SignInContainer } from '@/features/signIn/password/SignInContainer';
import type { SignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function SignIn({ componentId }: ScreenProps) {
  const data = useRouteData<SignInRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'signin', 'account');
  useLeaveAction(data.dynaAction);

  return (
    <AuthScreenFrame componentId={componentId} title={string(keys.checkout.signIn)}>
      <SignInContainer
        redirectTo={data.redirectTo}
        pageLocation={data.pageLocation}
        openStyleQuizModal={data.openStyleQuizModal}
        disableOpeningStyleQuizModal={data.disableOpeningStyleQuizModal}
        successfulEvent={data.successfulEvent}
        overrideLoginSuccess={data.overrideLoginSuccess}
      />
    </AuthScreenFrame>
  );
}
