import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModalTopBar } from '@/components/FullScreenModal/CustomModalTopBar';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';
import { Modal } from '@/platform/modal/Modal';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { WebView } from '@/platform/webView/WebView';
import { showErrorNotification } from './showErrorNotification';

const USER_AGENT = 'Chrome/18.0.1025.133 Mobile Safari/535.19';

/** Whether the login service is sending the shopper back to the app. */
const isAppRedirect = (url: string): boolean => url.startsWith(env.app.socialLogin.deeplink_url);

/** Whether it hands over an authorization code. The two parameters alone prove nothing, since any site can name them. */
const isAuthRedirect = (url: string): boolean =>
  isAppRedirect(url) && url.includes('usid=') && url.includes('code=');

interface ProviderWebViewModalProps {
  uri: string;
  /** With the redirect that carries the authorization code, or with nothing when the shopper gave up. */
  onClose: (redirectUrl?: string) => void;
}

/** The provider's sign-in page on Android. */
export function ProviderWebViewModal({ uri, onClose }: ProviderWebViewModalProps) {
  const label = string(keys.signInSection.signIn);
  const { top, bottom } = getRootInsets();
  // A redirect can be reported more than once, and its code is good for one exchange.
  const hasEnded = useRef(false);

  function inspect({ url }: { url: string }): boolean {
    if (!isAppRedirect(url)) return true;
    if (!hasEnded.current) onClose(isAuthRedirect(url) ? url : undefined);
    hasEnded.current = true;
    return false;
  }

  return (
    <Modal
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      mustBeFinished
      aria-label={label}
      onRequestClose={() => onClose()}
    >
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <CustomModalTopBar closeButtonHandler={() => onClose()} />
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
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
