import { useEffect, useRef, useState } from 'react';
import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { employeeLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { removeEmailPassword, removeToken, setToken } from '@/commerce/storage/credentials';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import {
  loadAccount,
  loadFurtherData,
  redirectAfterSignIn,
  rememberSignIn,
  shouldRaiseStyleQuiz,
  whileSigningIn,
} from '@/features/signIn/flow/signInSteps';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { customerNumberOf, identifyMember } from '@/state/account/identifyMember';
import { fetchCart } from '@/state/cart/fetchCart';
import { setShowStyleQuizModal } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';

/** Goes on as a new guest. A bag that the sign-in has merged stays with the account. */
async function discardSignIn(dispatch: Dispatch) {
  await removeToken();
  await removeEmailPassword();
  await fetchCart(dispatch);
}

/** Completes an employee's sign-in on `agree`, and discards it when the terms go away in any other way. */
export function useEmployeeAgreement(data: Partial<EmployeeSignInRouteData>) {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const [isBusy, setIsBusy] = useState(false);
  const [hasError, setHasError] = useTimedFlag();
  /** The latest agreement: whether it signed the employee in. */
  const agreement = useRef(Promise.resolve(false));

  const { userToken, credentials } = data;
  useEffect(() => {
    // A link can open the terms with no sign-in behind them, even for a member.
    if (!userToken) return;
    return () => {
      agreement.current
        .then((isSignedIn) => (isSignedIn ? undefined : discardSignIn(dispatch)))
        .catch(logError);
    };
  }, [userToken, dispatch]);

  async function completeSignIn(userToken: CommerceToken, credentials: Credentials) {
    await rememberSignIn(credentials, Boolean(data.useBiometrics));
    await setToken(userToken);
    const account = await loadAccount(dispatch, data);

    identifyMember(userToken, account);
    reportLogin(customerNumberOf(userToken, account));
    employeeLoginAnalyticsEvent(userToken.token.customer_id);
    if (!data.isBiometricSignIn) BrazeAnalyticsSingleton.getInstance()?.logLogin();
    if (shouldRaiseStyleQuiz(data, account)) setShowStyleQuizModal(dispatch, true);

    if (data.overrideLoginSuccess) return data.overrideLoginSuccess(account);
    await (data.fromCheckout ? navigator.pop() : redirectAfterSignIn(navigator, data.redirectTo));
    loadFurtherData(dispatch, account);
  }

  async function agree() {
    if (!userToken || !credentials?.email || !credentials.password) return setHasError(true);

    setIsBusy(true);
    agreement.current = whileSigningIn(dispatch, () => completeSignIn(userToken, credentials)).then(
      () => true,
      () => false,
    );
    setHasError(!(await agreement.current));
    setIsBusy(false);
  }

  return { agree, isBusy, hasError };
}
