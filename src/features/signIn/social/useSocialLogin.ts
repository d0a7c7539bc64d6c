import { useRef, useState } from 'react';
import { socialLoginSuccessAnalyticsEvent } from '@/analytics/events/signIn';
import type { CustomerAccount } from '@/commerce/records/customer';
import { getToken } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { createPkcePair } from '@/commerce/tokens/createPkcePair';
import { getAuthUrl } from '@/commerce/tokens/getAuthUrl';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import type { LoginType } from '@/commerce/tokens/types';
import {
  loadAccountOrStayGuest,
  loadFurtherData,
  raiseStyleQuiz,
  redirectAfterSignIn,
  shouldRaiseStyleQuiz,
} from '@/features/signIn/flow/signInSteps';
import { monitored } from '@/features/signIn/monitoring';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import { keys } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { isAndroid } from '@/foundation/utils/os';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { inAppBrowser } from '@/platform/inAppBrowser/inAppBrowser';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { identifyMember } from '@/state/account/identifyMember';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getKnownCartItemsCount } from '@/state/selectors/cart';
import { showErrorNotification } from './showErrorNotification';

const LOADER_FADE_MS = 150;

export interface SocialLoginOptions
  extends Pick<SignInOrigin, 'fromCheckout' | 'fromFilterModal' | 'disableOpeningStyleQuizModal'> {
  styleQuizModalShouldTrigger?: boolean;
  overrideSocialLoginSuccess?: AccountHandler;
  dismissJoinNowModal?: () => void;
  trackJoinPageLocation?: PageLocationType;
  trackSignInPageLocation?: PageLocationType;
}

/** A sign-in that waits for the provider's page. */
interface AuthRequest {
  provider: LoginType;
  codeVerifier: string;
  uri: string;
}

/** The authorization-code flow with an outside identity provider. */
export function useSocialLogin(options: SocialLoginOptions) {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const cartItemsCount = useAppSelector(getKnownCartItemsCount);
  const [loading, setLoading] = useState(false);
  const [webViewRequest, setWebViewRequest] = useState<AuthRequest>();
  const isStarting = useRef(false);

  async function finish(provider: LoginType, account: CustomerAccount) {
    monitored(`${provider} Successful Login`, () =>
      socialLoginSuccessAnalyticsEvent(
        provider,
        options.trackJoinPageLocation,
        options.trackSignInPageLocation,
      ),
    );
    const origin = { ...options, openStyleQuizModal: options.styleQuizModalShouldTrigger };
    if (shouldRaiseStyleQuiz(origin, account)) raiseStyleQuiz(dispatch);

    if (options.overrideSocialLoginSuccess) return options.overrideSocialLoginSuccess(account);
    options.dismissJoinNowModal?.();
    await redirectAfterSignIn(navigator);
    loadFurtherData(dispatch, account);
  }

  async function fetchSLASToken({ provider, codeVerifier }: AuthRequest, authUrl: string) {
    setLoading(true);
    try {
      const guestToken = await getToken();
      const userToken = await getSLASToken({ authUrl, codeVerifier, cartItemsCount, guestToken });
      if (!userToken.token.access_token) return;

      await setStorageValue(AsyncStorageKeys.SocialLoginUser, 'true');
      const account = await loadAccountOrStayGuest(dispatch, options, guestToken);
      identifyMember(userToken, account);
      await finish(provider, account);
    } catch {
      showErrorNotification(keys.errors.common);
      monitored(`${provider} Unsuccessful Login`);
    } finally {
      setLoading(false);
    }
  }

  async function findGuestUsid() {
    const stored = await getToken();
    if (stored?.token.usid) return stored.token.usid;

    setLoading(true);
    try {
      return (await createGuestToken()).token.usid;
    } finally {
      setLoading(false);
      await sleep(LOADER_FADE_MS);
    }
  }

  async function createRequest(provider: LoginType): Promise<AuthRequest> {
    const action = Dynatrace.enterManualAction(`${provider} Social Login`);
    try {
      const { codeVerifier, codeChallenge } = createPkcePair();
      return { provider, codeVerifier, ...getAuthUrl(codeChallenge, provider, await findGuestUsid()) };
    } finally {
      action.leaveAction();
    }
  }

  async function handleLogin(provider: LoginType) {
    // The system refuses a second sign-in sheet.
    if (isStarting.current) return;
    isStarting.current = true;
    try {
      const request = await createRequest(provider);
      if (isAndroid) return setWebViewRequest(request);

      const result = await inAppBrowser.openAuth(request.uri, env.app.socialLogin.deeplink_url, {
        ephemeralWebSession: true,
      });
      if (result.type === 'success') await fetchSLASToken(request, result.url);
    } catch {
      showErrorNotification();
    } finally {
      isStarting.current = false;
    }
  }

  /** Closes Android's web view, and redeems the redirect that it caught, if any. */
  function closeWebView(redirectUrl?: string) {
    setWebViewRequest(undefined);
    if (webViewRequest && redirectUrl) void fetchSLASToken(webViewRequest, redirectUrl);
  }

  return { loading, handleLogin, webViewUri: webViewRequest?.uri, closeWebView };
}
