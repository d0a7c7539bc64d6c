/*
 * Signs a shopper in through an outside provider, from the press to the loaded account. A press
 * prepares a PKCE request, shows the provider's page, exchanges the address at which it ended for
 * a member token, and hands that token to the shared sign-in steps. The code verifier made at the
 * start travels along in the request, because the exchange must present the one that belongs to
 * the challenge in the page's address. `isStarting` holds back a second run until the first has
 * settled, and `loading` is on during the exchange and a first guest lookup, but not while the
 * provider's page is up.
 */
import { useRef, useState } from 'react';
import { socialLoginSuccessAnalyticsEvent } from '@/analytics/events/signIn';
import { getToken } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { createPkcePair } from '@/commerce/tokens/createPkcePair';
import { getAuthUrl } from '@/commerce/tokens/getAuthUrl';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import { getUsidAndCode } from '@/commerce/tokens/loginService';
import type { LoginType } from '@/commerce/tokens/types';
import { useSignInAttempt } from '@/features/signIn/flow/useSignInAttempt';
import { useSignInSteps } from '@/features/signIn/flow/useSignInSteps';
import { monitored } from '@/features/signIn/monitoring';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import { keys } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { isAndroid } from '@/foundation/utils/os';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { useModals } from '@/framework/modals/useModals';
import { recordFailure } from '@/platform/failures/recordFailure';
import { inAppBrowser } from '@/platform/inAppBrowser/inAppBrowser';
import { Navigation } from '@/platform/navigation/Navigation';
import { useHasClosed } from '@/platform/navigation/useHasClosed';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { findGuest } from '@/state/account/obtainMemberToken';
import { ProviderPageModal } from './ProviderPageModal';
import { showErrorNotification } from './showErrorNotification';

const LOADER_FADE_MS = 150;

export interface SocialLoginOptions extends SignInOrigin {
  overrideSocialLoginSuccess?: AccountHandler;
  trackJoinPageLocation?: PageLocationType;
  trackSignInPageLocation?: PageLocationType;
}

/** A sign-in that waits for the provider's page. */
interface AuthRequest {
  provider: LoginType;
  codeVerifier: string;
  uri: string;
}

interface AuthAnswer extends Omit<AuthRequest, 'uri'> {
  /** The address at which the provider's page ended. */
  authUrl: string;
  isOvertaken: () => boolean;
}

/** The authorization-code flow with an outside identity provider. */
export function useSocialLogin({
  overrideSocialLoginSuccess,
  trackJoinPageLocation,
  trackSignInPageLocation,
  ...origin
}: SocialLoginOptions) {
  const { enterAccount, endSignIn } = useSignInSteps({ ...origin, onSuccess: overrideSocialLoginSuccess });
  const attemptSignIn = useSignInAttempt();
  const [loading, setLoading] = useState(false);
  const { showModal } = useModals();
  const hasLeft = useHasLeft();
  const hasFormClosed = useHasClosed();
  // A ref and not state: a second press that comes before the next render already sees the change.
  const isStarting = useRef(false);

  async function fetchSLASToken({ provider, codeVerifier, authUrl, isOvertaken }: AuthAnswer) {
    setLoading(true);
    try {
      const guestToken = await findGuest();
      const userToken = await getSLASToken({ authUrl, codeVerifier, guestToken });
      // An answer without an access token becomes an error here, so `enterAccount` never runs with
      // it and `handleLogin` tells the shopper.
      if (!userToken.token.access_token) throw new Error('The sign-in was refused');

      const account = await enterAccount({ userToken, isOvertaken });
      // Comes after `enterAccount`, so a sign-in that fails to load its account is not reported as
      // successful.
      monitored(`${provider} Successful Login`, () =>
        socialLoginSuccessAnalyticsEvent(provider, trackJoinPageLocation, trackSignInPageLocation),
      );
      // Awaited inside the `try`, which keeps the loader up until the closing steps are done.
      await endSignIn(account);
    } finally {
      setLoading(false);
    }
  }

  // Gives the guest's usid that goes into the provider's address. With a usid in storage the
  // loader stays off; without one a guest may have to be created first, and the loader covers that
  // wait.
  async function findGuestUsid() {
    const stored = await getToken();
    if (stored?.token.usid) return (await findGuest())?.token.usid;

    setLoading(true);
    try {
      const guest = (await findGuest()) ?? (await createGuestToken());
      return guest.token.usid;
    } finally {
      setLoading(false);
      // Runs after the loader is switched off, on failure too, and holds the next step back for
      // 150 ms so that the provider's page does not open over a fading loader.
      await sleep(LOADER_FADE_MS);
    }
  }

  async function createRequest(provider: LoginType): Promise<AuthRequest> {
    const action = Dynatrace.enterManualAction(`${provider} Social Login`);
    try {
      const { codeVerifier, codeChallenge } = await createPkcePair();
      // The spread supplies `uri`. The guest lookup is an argument, so it finishes before the
      // address is built.
      return { provider, codeVerifier, ...getAuthUrl(codeChallenge, provider, await findGuestUsid()) };
    } finally {
      // The action ends here whether or not the request could be made, and so does not count the
      // time spent on the provider's page.
      action.leaveAction();
    }
  }

  /**
   * Shows the provider's page, and gives the address at which it ends. Nothing when the shopper gave up or has gone on. A link can
   * close the form under the page, which then closes too: it would sign nobody in.
   */
  async function askProvider(uri: string): Promise<string | undefined> {
    // Preparing the request took several waits, during which the shopper may have left.
    if (hasLeft()) return undefined;
    if (isAndroid) return showModal(ProviderPageModal, { uri, hasFormClosed });
    // Needed only on this path: on Android the modal is handed `hasFormClosed` itself. The
    // listener is removed when the browser settles, whether it resolves or rejects.
    const stopListening = Navigation.addListener('layoutChanged', () => {
      if (hasFormClosed()) inAppBrowser.closeAuth();
    });
    const result = await inAppBrowser
      .openAuth(uri, env.app.socialLogin.deeplink_url, { ephemeralWebSession: true })
      .finally(stopListening);
    // Who cancels on the page itself comes back without a code.
    return result.type === 'success' && getUsidAndCode(result.url).code ? result.url : undefined;
  }

  async function handleLogin(provider: LoginType) {
    // The system refuses a second sign-in sheet.
    if (isStarting.current) return;
    isStarting.current = true;
    // Declared outside the `try` so that the `catch` can tell how far the sign-in got.
    let authUrl: string | undefined;
    try {
      await attemptSignIn(async (isOvertaken) => {
        const request = await createRequest(provider);
        authUrl = await askProvider(request.uri);
        // Giving up leaves `authUrl` undefined, which ends the attempt without an error or a
        // message. The second test drops an answer that arrives after another attempt has taken
        // over.
        if (authUrl && !isOvertaken()) await fetchSLASToken({ ...request, authUrl, isOvertaken });
      });
    } catch (error) {
      recordFailure(error);
      // Without an address the failure came before the provider answered, and the default message
      // is enough. With one, the exchange or a later step failed, which gets the common error text
      // and is logged as an unsuccessful login.
      if (!authUrl) return showErrorNotification();
      showErrorNotification(keys.errors.common);
      monitored(`${provider} Unsuccessful Login`);
    } finally {
      // Reset on every way out, or one failed or abandoned attempt would block all later presses.
      isStarting.current = false;
    }
  }

  return { loading, handleLogin };
}
