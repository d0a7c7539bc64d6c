/*
 * Joins the hooks of this folder to one platform web view inside the app's screen frame. The route
 * data is checked first, and from it come the page source, the loading state and the message
 * handling; the web view's events then flow back into those hooks and the opener's callbacks. A
 * cover lies over the page while the first load or the opener's work on a message goes on.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { jsRemoveWebViewComponents } from '@/foundation/storefront/pageScripts';
import { isStorefrontAddress } from '@/foundation/storefront/storefrontHost';
import { heightPercentage } from '@/foundation/theme/percentages';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import type { WebViewHandle } from '@/platform/webView/types';
import { WebView as PageView } from '@/platform/webView/WebView';
import { getPageSource } from './getPageSource';
import type { PageScreen } from './types';
import { useCrossSiteCookies } from './useCrossSiteCookies';
import { usePageLoading } from './usePageLoading';
import { usePageMessages } from './usePageMessages';
import { useRouteInfo } from './useRouteInfo';

/**
 * Serves both the web view's own loading state and the cover below, so the two look alike.
 */
const renderLoading = () => <PageSpinner style={styles.veil} spinnerStyle={styles.spinner} />;

/** Shows a web page inside the app: the one that the opener names, else the storefront's page of this path. */
export function WebView({ componentId }: ScreenProps) {
  const info = useRouteInfo();
  // Handed to the opener's callbacks, which can still close the screen or ask whether the shopper
  // has left after a wait of their own.
  const screen: PageScreen = { close: useCloseScreen(), hasLeft: useHasLeft() };
  const routePath = useRoutePath() ?? '';
  const { isPageLoading, handleLoadEnd, handleLoadOverdue } = usePageLoading(info);
  const { isMessageLoading, handleMessage } = usePageMessages(screen, info.onMessage);
  const crossSiteCookies = useCrossSiteCookies();
  useCommonNavigationDidAppearListener(componentId, routePath, 'webview', 'webview');

  const { html, uri, headers, method, onLoadWithRequest } = info;
  // Keeps one source object for as long as its parts are the same, so that a render for another
  // reason, such as the loader going away, does not hand the web view a new request. Headers are
  // compared by identity, which holds because `useRouteInfo` memoizes its result.
  const source = useMemo(
    () => getPageSource({ html, uri, headers, method }, routePath),
    [html, uri, headers, method, routePath],
  );
  const page = useRef<WebViewHandle>(null);
  // Runs for later navigations too. The test is on the address that has just loaded and not on the
  // one first asked for, since the shopper may have followed a link to another site. The script is
  // built only now, so it carries the state of this moment.
  const onLoadEnd = ({ url }: { url: string }) => {
    handleLoadEnd();
    if (info.storefrontScript && isStorefrontAddress(url))
      page.current?.injectJavaScript(info.storefrontScript());
  };
  // The page's own components are removed unless the opener asks for them: a missing `showNav`
  // counts as false.
  const cleanUp = info.showNav ? '' : jsRemoveWebViewComponents;

  // During the first load the page is collapsed but stays mounted, as it could not load otherwise.
  // While a message is being handled it keeps its size under the veil. The line breaks around the
  // two scripts keep a trailing line comment in one from swallowing the next.
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={info.title}
      scroll={false}
      headerComponentProps={{ showBottomBorder: true }}
    >
      <View style={isPageLoading ? styles.collapsed : styles.page}>
        <PageView
          generation={crossSiteCookies.generation}
          ref={page}
          label={info.title || string(keys.accessibilityLabels.webPage)}
          source={source}
          injectedJavaScript={`\n${cleanUp}\n${info.injectedJavaScript ?? ''};\n`}
          injectedJavaScriptBeforeContentLoaded={info.injectedJavaScriptBeforeContentLoad ?? ''}
          thirdPartyCookiesEnabled={crossSiteCookies.isEnabled}
          androidLayerType="software"
          basicAuthCredential={info.basicAuthCredential}
          startInLoadingState={info.startInLoadingState}
          renderLoading={renderLoading}
          onShouldStartLoadWithRequest={
            onLoadWithRequest && ((request) => onLoadWithRequest(request, screen))
          }
          onLoadEnd={onLoadEnd}
          onLoadOverdue={handleLoadOverdue}
          onOpenOutside={screen.close}
          onError={(error) => info.onError?.(error, screen)}
          onMessage={handleMessage}
        />
      </View>
      {isPageLoading || isMessageLoading ? renderLoading() : null}
    </ScreenWrapper>
  );
}

/**
 * Without the hidden overflow, a page of no height could still be drawn outside its box.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  collapsed: { height: 0, overflow: 'hidden' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  spinner: { marginBottom: heightPercentage(6) },
});
