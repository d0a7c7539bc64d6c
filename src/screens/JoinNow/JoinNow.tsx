import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { AuthScreenFrame } from '@/src/components/SignIn/AuthScreenFrame';
import { JoinNowContainer } from '@/src/components/SignIn/join/JoinNowContainer';
import type { JoinNowRouteData } from '@/src/components/SignIn/types';

export function JoinNow({ componentId }: ScreenProps) {
  const data = useRouteData<JoinNowRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'createaccount', 'account');

  return (
    <AuthScreenFrame componentId={componentId} title={string(keys.screenTitles.createAccount)}>
      <JoinNowContainer {...data} />
    </AuthScreenFrame>
  );
}
