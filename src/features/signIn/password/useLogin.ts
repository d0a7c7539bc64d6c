/*
 * Exchanges credentials for a member token and takes the result down one of three ways: words for
 * a failure, the employee terms, or entry into the account. `login` runs inside `attemptSignIn`,
 * whose `isOvertaken` tells it whether its result still counts. An employee's attempt is parked in
 * state until the screen is in view, then handed on with the origin of the sign-in. Other members
 * go through `completeSignIn`, which enters the account, reports the login and then ends the
 * sign-in.
 */
import { useState } from 'react';
import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import type { Credentials } from '@/commerce/tokens/types';
import { useSignInAttempt } from '@/features/signIn/flow/useSignInAttempt';
import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { toEmployeeSignIn } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import type { SignIn } from '@/state/account/getLoggedInUserData';
import { obtainMemberToken } from '@/state/account/obtainMemberToken';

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
  const navigator = useNavigator();
  const attemptSignIn = useSignInAttempt();
  const { enterAccount, endSignIn } = useSignInSteps({ ...origin, onSuccess: overrideLoginSuccess });
  const [loading, setLoading] = useState(false);

  // An employee who is on another tab meanwhile finds the terms on return.
  const [employee, setEmployee] = useState<LoginAttempt>();
  useWhenInView(employee !== undefined, () => {
    if (!employee) return;
    // Cleared before the terms open, so that the same attempt does not open them again.
    setEmployee(undefined);
    const data = { ...origin, ...employee, overrideLoginSuccess };
    if (overrideEmployeeLogin) overrideEmployeeLogin(data);
    else void navigator.open(...toEmployeeSignIn(data));
  });

  async function completeSignIn(attempt: LoginAttempt, signIn: SignIn) {
    // This has to come first, since the reports and `endSignIn` need the account it gives.
    const account = await enterAccount({ ...attempt, ...signIn });
    reportLogin(account.customerNumber);
    successfulLoginAnalyticsEvent(account.customerId, pageLocation);
    afLogLogin();
    // A sign-in by biometrics is left out of this one report; the other three are made for it too.
    if (!attempt.isBiometricSignIn) BrazeAnalyticsSingleton.getInstance()?.logLogin();
    await endSignIn(account);
  }

  /** Gives the words for a sign-in that failed. */
  async function login(attempt: LoginAttempt): Promise<string> {
    // Keeps its starting value when the attempt is overtaken or belongs to an employee, so that
    // value alone does not prove that an account was entered.
    let failure = '';
    setLoading(true);
    try {
      await attemptSignIn(async (isOvertaken) => {
        const userToken = await obtainMemberToken(attempt.credentials);
        // Asked after the wait for the token, so that a late answer neither shows a failure nor
        // enters an account.
        if (isOvertaken()) return;
        if (!userToken) failure = string(keys.errors.signInSubmit);
        else if (userToken.token.c_activeEmployee) setEmployee(attempt);
        else await completeSignIn(attempt, { userToken, isOvertaken });
      });
    } catch (error) {
      logError(error);
      failure = string(keys.errors.common);
    } finally {
      setLoading(false);
    }
    return failure;
  }

  return { login, loading };
}
