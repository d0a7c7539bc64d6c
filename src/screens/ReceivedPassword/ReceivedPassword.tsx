import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { ScreenWrapper } from '@/src/components/ScreenWrapper/ScreenWrapper';
import { ResetPasswordGetMessage } from '@/src/components/SignIn/reset/ResetPasswordGetMessage';

export function ReceivedPassword({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'received-password', 'account');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.screenTitles.receivedPassword)}>
      <ResetPasswordGetMessage />
    </ScreenWrapper>
  );
}
