/*
 * Hosts the personal details form for a signed-in member. The account comes from the store and
 * goes down to the form; a finished save comes back through `onSaved`, which opens the account
 * details with a success notice.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toAccountDetails } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { PersonalDetailsComponent } from './PersonalDetailsComponent';

export function PersonalDetails({ componentId }: ScreenProps) {
  const navigator = useNavigator();
  // May be empty, so the form is not mounted until there is an account to fill it from.
  const account = useAppSelector(getAccount);
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'personal-details', 'account');

  // The notice is handed to the destination, since this screen is being left. The destination
  // helper returns the arguments of `open`, hence the spread.
  const navigateToAccount = () =>
    navigator.open(
      ...toAccountDetails({
        notification: { type: 'success', message: string(keys.managePassword.success) },
      }),
    );

  return (
    // The route's own top bar has the title and the way back.
    <ScreenWrapper componentId={componentId} headerComponentProps={{ hideBackButton: true }} scroll={false}>
      <MembersOnly>
        {account && <PersonalDetailsComponent account={account} onSaved={navigateToAccount} />}
      </MembersOnly>
    </ScreenWrapper>
  );
}
