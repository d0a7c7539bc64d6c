/*
 * Greets the signed-in member by first name, shows the email address and offers to sign out.
 */
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { logout } from '@/state/account/logout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { Welcome, welcomeStyles } from './Welcome';

export function MemberWelcome() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(getAccount);
  // A name of blanks trims to an empty string, which is falsy, so it gets the nameless title just
  // as a missing account does.
  const name = account?.firstName?.trim();

  return (
    <Welcome
      title={name ? string(keys.account.welcome, { name }) : string(keys.account.guest.title)}
      description={account?.email}
    >
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(keys.account.accountSettings.signOut)}
        style={welcomeStyles.clearButton}
        handleOnPress={() => logout(dispatch)}
      />
    </Welcome>
  );
}
