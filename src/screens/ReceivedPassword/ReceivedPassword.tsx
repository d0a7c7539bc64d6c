/*
 * Wraps ResetPasswordGetMessage in the common screen frame, with a translated title, and connects
 * the screen to the appearance listener and to useLeaveOnceSignedIn. It keeps no state and gives
 * its content no props.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useLeaveOnceSignedIn } from '@/features/signIn/flow/useLeaveOnceSignedIn';
import { ResetPasswordGetMessage } from '@/features/signIn/reset/ResetPasswordGetMessage';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function ReceivedPassword({ componentId }: ScreenProps) {
  // The path is read inside the argument list, which still calls the hook unconditionally on each
  // render.
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'received-password', 'account');
  useLeaveOnceSignedIn();

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.screenTitles.receivedPassword)}>
      <ResetPasswordGetMessage />
    </ScreenWrapper>
  );
}
