import { useState } from 'react';
import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { getToken, removeToken, setToken } from '@/commerce/storage/credentials';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import {
  loadAccountOrStayGuest,
  loadFurtherData,
  raiseStyleQuiz,
  redirectAfterSignIn,
  rememberSignIn,
  shouldRaiseStyleQuiz,
  whileSigningIn,
} from '@/features/signIn/flow/signInSteps';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { toEmployeeSignIn } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { customerNumberOf, identifyMember } from '@/state/account/identifyMember';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getKnownCartItemsCount } from '@/state/selectors/cart';

export interface LoginOptions extends SignInOrigin {
  pageLocation?: PageLocationType;
  successfulEvent?: () => Promise<unknown>;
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
  successfulEvent,
  overrideEmployeeLogin,
  overrideLoginSuccess,
  ...origin
}: LoginOptions) {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const cartItemsCount = useAppSelector(getKnownCartItemsCount);
  const [loading, setLoading] = useState(false);
  const [formError, setFormError] = useState('');

  async function askForEmployeeTerms(
    attempt: LoginAttempt,
    userToken: CommerceToken,
    guestToken?: CommerceToken,
  ) {
    // Only agreeing stores the employee's token for good: quitting the app here must not sign them in.
    await (guestToken ? setToken(guestToken) : removeToken());

    const data: EmployeeSignInRouteData = { ...origin, ...attempt, userToken, overrideLoginSuccess };
    if (overrideEmployeeLogin) overrideEmployeeLogin(data);
    else await navigator.open(...toEmployeeSignIn(data));
  }

  async function completeSignIn(attempt: LoginAttempt, userToken: CommerceToken, guestToken?: CommerceToken) {
    await rememberSignIn(attempt.credentials, attempt.useBiometrics);
    const account = await loadAccountOrStayGuest(dispatch, origin, guestToken);

    identifyMember(userToken, account);
    reportLogin(customerNumberOf(userToken, account));
    successfulLoginAnalyticsEvent(userToken.token.customer_id, pageLocation);
    afLogLogin();
    if (!attempt.isBiometricSignIn) BrazeAnalyticsSingleton.getInstance()?.logLogin();
    await successfulEvent?.().catch(logError);
    if (shouldRaiseStyleQuiz(origin, account)) raiseStyleQuiz(dispatch);

    if (overrideLoginSuccess) return overrideLoginSuccess(account);
    await redirectAfterSignIn(navigator, origin.redirectTo);
    loadFurtherData(dispatch, account);
  }

  async function login(attempt: LoginAttempt): Promise<void> {
    setFormError('');
    setLoading(true);
    try {
      const { email, password } = attempt.credentials;
      const guestToken = await getToken();
      const userToken = await SLASLogin(email, password, guestToken, cartItemsCount);
      if (userToken.token.auth_type !== 'registered') return setFormError(string(keys.errors.signInSubmit));

      if (userToken.token.c_activeEmployee) await askForEmployeeTerms(attempt, userToken, guestToken);
      else await whileSigningIn(dispatch, () => completeSignIn(attempt, userToken, guestToken));
    } catch (error) {
      logError(error);
      setFormError(string(keys.errors.common));
    } finally {
      setLoading(false);
    }
  }

  return { login, loading, formError };
}
