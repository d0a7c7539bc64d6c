import { useState } from 'react';
import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import { whileSigningIn } from '@/features/signIn/flow/whileSigningIn';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { toEmployeeSignIn } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import type { SignIn } from '@/state/account/getLoggedInUserData';
import { beginSignIn } from '@/state/account/memberSession';
import { obtainMemberToken } from '@/state/account/obtainMemberToken';
import { useAppDispatch } from '@/state/hooks';

export interface LoginOptions extends SignInOrigin {
  pageLocation?: PageLocationType;
  overrideEmployeeLogin?: (data: EmployeeSignInRouteData) => void;
  overrideLoginSuccess?: AccountHandler;
}

export interface LoginAttempt {
  credentials: Credentials;
  useBiometrics: boolean;
  isBiometricSignIn?: boolean;
}

/** The sign-in with an e-mail address and a password, typed or unlocked by biometrics. */
export function useLogin({
  pageLocation,
  overrideEmployeeLogin,
  overrideLoginSuccess,
  ...origin
}: LoginOptions) {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const { enterAccount, endSignIn } = useSignInSteps({ ...origin, onSuccess: overrideLoginSuccess });
  const [loading, setLoading] = useState(false);
  const [formError, setFormError] = useState('');

  async function askForEmployeeTerms(attempt: LoginAttempt, userToken: CommerceToken) {
    const data = { ...origin, ...attempt, userToken, overrideLoginSuccess };
    if (overrideEmployeeLogin) overrideEmployeeLogin(data);
    else await navigator.open(...toEmployeeSignIn(data));
  }

  async function completeSignIn(attempt: LoginAttempt, signIn: SignIn) {
    const account = await enterAccount({ ...attempt, ...signIn });
    reportLogin(account.customerNumber);
    successfulLoginAnalyticsEvent(account.customerId, pageLocation);
    afLogLogin();
    if (!attempt.isBiometricSignIn) BrazeAnalyticsSingleton.getInstance()?.logLogin();
    await endSignIn(account);
  }

  async function login(attempt: LoginAttempt): Promise<void> {
    const isOvertaken = beginSignIn();
    setFormError('');
    setLoading(true);
    try {
      const userToken = await obtainMemberToken(attempt.credentials);
      if (!userToken) return setFormError(string(keys.errors.signInSubmit));

      if (!userToken.token.c_activeEmployee) {
        await whileSigningIn(dispatch, () => completeSignIn(attempt, { userToken, isOvertaken }));
      } else if (!hasLeft()) await askForEmployeeTerms(attempt, userToken);
    } catch (error) {
      logError(error);
      setFormError(string(keys.errors.common));
    } finally {
      setLoading(false);
    }
  }

  return { login, loading, formError };
}
