import { loadFurtherData, raiseStyleQuiz, redirectAfterSignIn } from '@/features/signIn/flow/signInSteps';
import { useLeaveAction } from '@/features/signIn/monitoring';
import type { JoinNowRouteData } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { createAccount } from '@/state/account/createAccount';
import { useAppDispatch } from '@/state/hooks';
import { JoinNowForm, type JoinNowFormProps } from './JoinNowForm';
import type { JoinFormValues } from './joinFormConfig';

type JoinNowContainerProps = JoinNowRouteData & Omit<JoinNowFormProps, 'createAccount'>;

/** The create-account form with its flow. It navigates by itself unless its host takes the account over. */
export function JoinNowContainer({
  redirectTo,
  successfulEvent,
  dynaAction,
  overrideSuccessCreateAccount,
  ...form
}: JoinNowContainerProps) {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  useLeaveAction(dynaAction);

  async function join(values: JoinFormValues) {
    const account = await createAccount(dispatch, values, {
      skipAdditionalData: true,
      pageLocation: form.pageLocation,
    });
    await setStorageValue(AsyncStorageKeys.SignInEmail, values.email);
    if (!form.disableOpeningStyleQuizModal && !form.fromCheckout) raiseStyleQuiz(dispatch);

    if (overrideSuccessCreateAccount) return overrideSuccessCreateAccount(account);
    // The account exists by now, so the opener's own failure must not read as a failed creation.
    await successfulEvent?.().catch(logError);
    await redirectAfterSignIn(navigator, redirectTo);
    loadFurtherData(dispatch, account);
  }

  return <JoinNowForm {...form} createAccount={join} />;
}
