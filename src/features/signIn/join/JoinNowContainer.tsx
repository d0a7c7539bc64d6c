/*
 * Ties the create-account form to the shared sign-in steps: a submit creates the account, and the
 * account that comes back goes straight on to the steps that end a sign-in. A host's own ending,
 * when given, replaces the navigation there and is handed to the social logins as well.
 */
import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import { useLeaveAction } from '@/features/signIn/monitoring';
import type { JoinNowRouteData } from '@/foundation/destinations/signIn';
import { createAccount, type RegistrationForm } from '@/state/account/createAccount';
import { useAppDispatch } from '@/state/hooks';
import { JoinNowForm, type JoinNowFormProps } from './JoinNowForm';

type JoinNowContainerProps = JoinNowRouteData &
  Omit<JoinNowFormProps, 'createAccount' | 'overrideSocialLoginSuccess'>;

/** The create-account form with its flow. It navigates by itself unless its host takes the account over. */
export function JoinNowContainer({
  dynaAction,
  overrideSuccessCreateAccount,
  ...form
}: JoinNowContainerProps) {
  const dispatch = useAppDispatch();
  const { loads, endSignIn } = useSignInSteps({ ...form, onSuccess: overrideSuccessCreateAccount });
  useLeaveAction(dynaAction);

  const join = async (values: RegistrationForm) => {
    // A rejected createAccount skips endSignIn and travels back to the form, which shows it.
    await endSignIn(await createAccount(dispatch, values, { ...loads, pageLocation: form.pageLocation }));
  };

  return (
    <JoinNowForm {...form} createAccount={join} overrideSocialLoginSuccess={overrideSuccessCreateAccount} />
  );
}
