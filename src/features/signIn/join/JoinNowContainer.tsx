import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import { useLeaveAction } from '@/features/signIn/monitoring';
import type { JoinNowRouteData } from '@/foundation/destinations/signIn';
import { useKeepScreen } from '@/platform/navigation/useKeepScreen';
import { createAccount } from '@/state/account/createAccount';
import { useAppDispatch } from '@/state/hooks';
import { JoinNowForm, type JoinNowFormProps } from './JoinNowForm';
import type { JoinFormValues } from './joinFormConfig';

type JoinNowContainerProps = JoinNowRouteData &
  Omit<JoinNowFormProps, 'createAccount' | 'overrideSocialLoginSuccess'>;

/** The create-account form with its flow. It navigates by itself unless its host takes the account over. */
export function JoinNowContainer({
  dynaAction,
  overrideSuccessCreateAccount,
  ...form
}: JoinNowContainerProps) {
  const dispatch = useAppDispatch();
  const keepScreen = useKeepScreen();
  const { endSignIn } = useSignInSteps({ ...form, onSuccess: overrideSuccessCreateAccount });
  useLeaveAction(dynaAction);

  const join = async (values: JoinFormValues) => {
    const options = { skipAdditionalData: true, pageLocation: form.pageLocation };
    await endSignIn(await keepScreen(createAccount(dispatch, values, options)));
  };

  return (
    <JoinNowForm {...form} createAccount={join} overrideSocialLoginSuccess={overrideSuccessCreateAccount} />
  );
}
