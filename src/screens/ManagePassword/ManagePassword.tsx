/*
 * Frames the password form for members and decides what follows a successful change. The form only
 * calls `onSaved`; leaving the screen and telling the member are done here.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { ManagePasswordComponent } from './ManagePasswordComponent';

export function ManagePassword({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'manage-password', 'account');

  // The toast waits for the pop to finish, so it appears over the root screen of the stack and not
  // over the form. If the pop fails, the error is logged and no toast follows.
  const navigateToAccount = () =>
    Navigation.popToRoot(componentId)
      .then(() => Notification.showToast(string(keys.managePassword.success), { type: 'success' }))
      .catch(logError);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.managePassword)}
      scroll={false}
    >
      <MembersOnly>
        <ManagePasswordComponent onSaved={navigateToAccount} />
      </MembersOnly>
    </ScreenWrapper>
  );
}
