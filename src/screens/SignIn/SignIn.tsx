import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { AuthScreenFrame } from '@/src/components/SignIn/AuthScreenFrame';
import { useLeaveAction } from '@/src/components/SignIn/monitoring';
import { SignInContainer } from '@/src/components/SignIn/password/SignInContainer';
import type { SignInRouteData } from '@/src/components/SignIn/types';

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
