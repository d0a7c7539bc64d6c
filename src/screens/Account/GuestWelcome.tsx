/*
 * Greets a shopper who is not signed in and offers two ways on, signing in or creating an account.
 * Each button opens its destination with a monitoring action and the account page as the place it
 * came from.
 */
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { enterCreateAccountAction, enterSignInAction } from '@/features/signIn/monitoring';
import { toJoinNow, toSignIn } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Welcome, welcomeStyles } from './Welcome';

export function GuestWelcome() {
  const navigator = useNavigator();
  const pageLocation = PageLocationType.Account;

  // The destinations are built inside the handlers, so a monitoring action is created at the press
  // and not at each render. Each builder returns an argument list, which is spread into `open`.
  return (
    <Welcome title={string(keys.account.guest.title)} description={string(keys.account.guest.description)}>
      <CTAButton
        dtActionIgnore
        text={string(keys.welcome.signIn)}
        style={welcomeStyles.button}
        handleOnPress={() => navigator.open(...toSignIn({ dynaAction: enterSignInAction(), pageLocation }))}
      />
      <CTAButton
        dtActionIgnore
        type={CTAButtonTypes.secondary}
        text={string(keys.welcome.createAccount)}
        style={welcomeStyles.clearButton}
        handleOnPress={() =>
          navigator.open(...toJoinNow({ dynaAction: enterCreateAccountAction(), pageLocation }))
        }
      />
    </Welcome>
  );
}
