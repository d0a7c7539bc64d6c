import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '@/platform/device/device';
import { mayLoad } from './mayLoad';
import { PageFailure } from './PageFailure';
import type { WebViewProps } from './types';
import { WebViewCrashDetector } from './WebViewCrashDetector';

/** The library's own rule would drop the addresses that it cannot vouch for. */
const ANY_ADDRESS = ['*'];

/** A web page inside the app. It shares the app's cookies, and plays media only after a touch. */
export function WebView({ ref, label, style, ...allProps }: WebViewProps) {
  const { onLoadProgress, onLoadEnd, onError, onMessage, ...props } = allProps;
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  // The system ends a page's process when memory runs short, as while the shopper approves a payment in another app.
  const [generation, setGeneration] = useState(0);
  const recover = () => {
    const address = 'uri' in props.source ? props.source.uri : undefined;
    // Without the query, which may hold a payment or sign-in token.
    WebViewCrashDetector.emit({ parameters: address?.replace(/[?#].*/, '') ?? 'html' });
    // Android's view is of no further use, while the one of iOS still knows where it was.
    if (os === 'ios' && address) view.current?.reload();
    else setGeneration(generation + 1);
  };

  return (
    <NativeWebView
      key={generation}
      ref={view}
      accessibilityLabel={label}
      containerStyle={style}
      sharedCookiesEnabled={!props.incognito}
      mediaPlaybackRequiresUserAction
      {...props}
      // Android would empty the app's one cookie store, and with it the storefront session.
      incognito={props.incognito && os === 'ios'}
      originWhitelist={ANY_ADDRESS}
      // Android gives a page the shopper's place without asking, once the app may use it.
      geolocationEnabled={false}
      // Android would open a page's new window in the browser, from which nothing leads back.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url, props.onShouldStartLoadWithRequest)}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      // Always given: iOS injects no scripts into a view without a message handler.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent)}
      renderError={() => <PageFailure retry={() => view.current?.reload()} />}
      onContentProcessDidTerminate={recover}
      onRenderProcessGone={recover}
    />
  );
}
