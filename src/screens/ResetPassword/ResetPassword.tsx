import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { ScreenWrapper } from '@/src/components/ScreenWrapper/ScreenWrapper';
import { ResetPasswordComponent } from '@/src/components/SignIn/reset/ResetPasswordComponent';

export function ResetPassword({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'reset-password', 'account');

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.resetPassword)}
      skipLoader
      headerComponentProps={{ hideRightActions: true }}
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
    >
      <ResetPasswordComponent />
    </ScreenWrapper>
  );
}
