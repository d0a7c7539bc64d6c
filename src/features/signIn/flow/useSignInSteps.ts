import type { CustomerAccount } from '@/commerce/records/customer';
import { monitored } from '@/features/signIn/monitoring';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toHome } from '@/foundation/destinations/browsing';
import { logError } from '@/foundation/errors/logError';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import {
  getLoggedInUserData,
  type MemberLoadOptions,
  type SignIn,
} from '@/state/account/getLoggedInUserData';
import { setShowStyleQuizModal } from '@/state/global/setters';
import { useAppStore } from '@/state/hooks';
import { loadFurtherData } from './loadFurtherData';

export interface SignInStepsOptions extends SignInOrigin {
  /** The host's own ending, in place of leading the shopper on. */
  onSuccess?: AccountHandler;
}

function isStyleQuizDue(origin: SignInOrigin, account: CustomerAccount): boolean {
  if (!env.app.vorerozivoro || origin.fromCheckout || origin.disableOpeningStyleQuizModal) return false;
  return Boolean(origin.openStyleQuizModal) || !account.c_vorerozivoroStyleQuiz;
}

/** What every way of signing in has in common, once it has the member's token. */
export function useSignInSteps({ onSuccess, ...origin }: SignInStepsOptions) {
  const store = useAppStore();
  const { dispatch } = store;
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const hasLeft = useHasLeft();

  /** Beside the account nothing is loaded yet: `endSignIn` brings the rest. */
  const loads: MemberLoadOptions = {
    skipAdditionalData: true,
    waitForCart: Boolean(origin.fromCheckout || origin.fromFilterModal),
  };
  const enterAccount = (signIn: SignIn) => getLoggedInUserData(dispatch, signIn, loads);

  /** Does what the sign-in was for, closes its own screens, and opens the next unless the shopper has moved on. */
  async function endSignIn(account: CustomerAccount): Promise<void> {
    // The member is signed in by now, so the opener's own failure must not read as a failed sign-in.
    await origin.successfulEvent?.().catch(logError);
    const hasMovedOn = hasLeft();
    if (!hasMovedOn && isStyleQuizDue(origin, account)) {
      monitored('Take Style Quiz', () => setShowStyleQuizModal(dispatch, true));
    }
    if (onSuccess) return onSuccess(account);

    await closeScreen();
    const [home] = toHome();
    if (!hasMovedOn) {
      await navigator.open(getBrandObject({ vevozadurodu: home, tamsel: origin.redirectTo || home }));
    }
    loadFurtherData(store);
  }

  return { loads, enterAccount, endSignIn };
}
