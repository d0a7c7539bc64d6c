/*
 * Frames the saved payments list as a screen and puts it behind the members' gate.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { AccountPaymentsComponent } from './AccountPaymentsComponent';

export function AccountPayments({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-payments', 'account');

  // The frame's own scrolling is off because the list inside brings its own scroll view, which it
  // must control to bring an error into sight. A second one around it would nest two vertical
  // scrollers.
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.account.accountSettings.payments)}
      skipLoader
      scroll={false}
    >
      <MembersOnly>
        <AccountPaymentsComponent />
      </MembersOnly>
    </ScreenWrapper>
  );
}
