import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '@/platform/device/device';
import type { WebViewProps } from './types';
import { WebViewCrashDetector } from './WebViewCrashDetector';

/** A web page inside the app. It shares the app's cookies, and plays media only after a touch. */
export function WebView({ ref, label, style, onLoadProgress, onError, onMessage, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  // Without the query, which may hold a payment or sign-in token.
  const reportCrash = () =>
    WebViewCrashDetector.emit({
      parameters: 'uri' in props.source ? props.source.uri.replace(/[?#].*/, '') : 'html',
    });

  return (
    <NativeWebView
      ref={view}
      accessibilityLabel={label}
      containerStyle={style}
      sharedCookiesEnabled={!props.incognito}
      mediaPlaybackRequiresUserAction
      {...props}
      // Android would empty the app's one cookie store, and with it the storefront session.
      incognito={props.incognito && os === 'ios'}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent)}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      // Always given: iOS injects no scripts into a view without a message handler.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent)}
      onContentProcessDidTerminate={reportCrash}
      onRenderProcessGone={reportCrash}
    />
  );
}
