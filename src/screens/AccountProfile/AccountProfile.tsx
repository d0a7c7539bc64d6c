/*
 * Puts the profile form on a screen of its own, inside `MembersOnly`. The form knows nothing about
 * navigation: it calls `onSaved`, and this screen answers by going back to the root of the stack
 * that `componentId` belongs to. A failure to go back is logged and does not reach the form.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { AccountProfileComponent } from './AccountProfileComponent';

export function AccountProfile({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'Profile', 'account');

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.profile)}
      headerComponentProps={{ hideRightActions: true }}
      scroll={false}
    >
      <MembersOnly>
        <AccountProfileComponent onSaved={() => Navigation.popToRoot(componentId).catch(logError)} />
      </MembersOnly>
    </ScreenWrapper>
  );
}
