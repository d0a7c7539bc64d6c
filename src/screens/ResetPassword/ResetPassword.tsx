/*
 * Wraps ResetPasswordComponent in the common screen frame and connects the screen to the
 * appearance listener and to useLeaveOnceSignedIn. Nothing is passed to the form, and no state is
 * kept here.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useLeaveOnceSignedIn } from '@/features/signIn/flow/useLeaveOnceSignedIn';
import { ResetPasswordComponent } from '@/features/signIn/reset/ResetPasswordComponent';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

/**
 * Unlike ReceivedPassword, this screen sets skipLoader and hideRightActions on its frame; the
 * hooks are the same but for the name they report.
 */
export function ResetPassword({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'reset-password', 'account');
  useLeaveOnceSignedIn();

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.resetPassword)}
      skipLoader
      headerComponentProps={{ hideRightActions: true }}
    >
      <ResetPasswordComponent />
    </ScreenWrapper>
  );
}
