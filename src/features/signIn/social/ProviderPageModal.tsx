import { StyleSheet } from 'react-native';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { env } from '@/framework/env/env';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { WebView } from '@/platform/webView/WebView';
import { showErrorNotification } from './showErrorNotification';

const USER_AGENT = 'Chrome/18.0.1025.133 Mobile Safari/535.19';

/** Whether the login service is sending the shopper back to the app. */
const isAppRedirect = (url: string): boolean => url.startsWith(env.app.socialLogin.deeplink_url);

/** Whether it hands over an authorization code. The two parameters alone prove nothing, since any site can name them. */
const isAuthRedirect = (url: string): boolean =>
  isAppRedirect(url) && url.includes('usid=') && url.includes('code=');

const label = string(keys.signInSection.signIn);

interface ProviderPageProps extends ModalProps<string | undefined> {
  uri: string;
  hasFormClosed: () => boolean;
}

function ProviderPage({ uri, hasFormClosed, resolve }: ProviderPageProps) {
  useNavigationEvent('layoutChanged', () => {
    if (hasFormClosed()) resolve(undefined);
  });

  // A redirect can be reported more than once. The first answer counts.
  function inspect({ url }: { url: string }): boolean {
    const isOver = isAppRedirect(url);
    if (isOver) resolve(isAuthRedirect(url) ? url : undefined);
    return !isOver;
  }

  return (
    <TopBarModalFrame closeButtonHandler={() => resolve(undefined)}>
      <WebView
        label={label}
        source={{ uri }}
        userAgent={USER_AGENT}
        cacheEnabled={false}
        cacheMode="LOAD_NO_CACHE"
        startInLoadingState
        renderLoading={() => <LoopingSpinner style={StyleSheet.absoluteFill} />}
        onShouldStartLoadWithRequest={inspect}
        onNavigationStateChange={inspect}
        onError={() => showErrorNotification()}
      />
    </TopBarModalFrame>
  );
}

/**
 * The provider's sign-in page on Android. It settles with the redirect that carries the authorization code, or with nothing
 * when the shopper gave up.
 */
export const ProviderPageModal = makeModal(ProviderPage, {
  presentationStyle: 'fullScreen',
  navigationOptions: { modal: { mustBeFinished: true } },
  accessibilityLabel: label,
});
