import { useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { employeeLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { useSignInAttempt } from '@/features/signIn/flow/useSignInAttempt';
import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { useOnSessionEnd } from '@/framework/session/useOnSessionEnd';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import type { SignIn } from '@/state/account/getLoggedInUserData';
import { obtainMemberToken } from '@/state/account/obtainMemberToken';

/** Completes an employee's sign-in on `agree`. Until then the shopper is still the guest with the guest's bag. */
export function useEmployeeAgreement({
  credentials,
  useBiometrics,
  isBiometricSignIn,
  overrideLoginSuccess,
  ...origin
}: Partial<EmployeeSignInRouteData>) {
  const { enterAccount, endSignIn } = useSignInSteps({ ...origin, onSuccess: overrideLoginSuccess });
  const attemptSignIn = useSignInAttempt();
  const [isBusy, setIsBusy] = useState(false);
  const [hasError, setHasError] = useTimedFlag();

  // The terms are for one employee's sign-in, and not for whoever shops next.
  const closeScreen = useCloseScreen();
  useOnSessionEnd(() => isBusy || closeScreen());

  async function completeSignIn(signIn: SignIn) {
    const account = await enterAccount(signIn);
    reportLogin(account.customerNumber);
    employeeLoginAnalyticsEvent(account.customerId);
    if (!isBiometricSignIn) BrazeAnalyticsSingleton.getInstance()?.logLogin();
    await endSignIn(account);
  }

  async function agree() {
    // A link can open the terms with no sign-in behind them.
    if (!credentials?.email || !credentials.password) return setHasError(true);

    setIsBusy(true);
    setHasError(false);
    try {
      await attemptSignIn(async (isOvertaken) => {
        // The terms may have been read for longer than a token lasts.
        const userToken = await obtainMemberToken(credentials);
        if (!userToken) return setHasError(true);
        await completeSignIn({ userToken, credentials, useBiometrics, isOvertaken });
      });
    } catch (error) {
      logError(error);
      setHasError(true);
    } finally {
      setIsBusy(false);
    }
  }

  return { agree, isBusy, hasError };
}
