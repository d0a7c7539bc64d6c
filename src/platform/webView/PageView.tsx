import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '@/platform/device/device';
import { mayLoad } from './mayLoad';
import { PageFailure } from './PageFailure';
import { secured } from './secured';
import type { WebViewProps } from './types';
import { WebViewCrashDetector } from './WebViewCrashDetector';

/** The library's own rule would drop the addresses that it cannot vouch for. */
const ANY_ADDRESS = ['*'];

const LOAD_END_DUE_MS = 1000;

/** As browsers have it. */
const MAX_REDIRECTS = 20;

/**
 * The end of a load doesn't always come: not on Android for a file that is downloaded, nor on iOS when the connection breaks
 * off midway. All of the page that will come is there by then.
 */
function useOverdueEnd(onOverdue?: () => void) {
  const [isOverdue, setIsOverdue] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);

  const follow = (progress: number) => {
    stop();
    if (progress < 1) return isOverdue && setIsOverdue(false);
    timer.current = setTimeout(() => {
      setIsOverdue(true);
      onOverdue?.();
    }, LOAD_END_DUE_MS);
  };
  return { isOverdue, follow, stop };
}

/** The phone's. It shares the app's cookies, and plays media only after a touch. */
export function PageView({ ref, label, style, ...allProps }: WebViewProps) {
  const { onLoadStart, onLoadProgress, onLoadEnd, onLoadOverdue, onError, onMessage, ...props } = allProps;
  const view = useRef<NativeWebView>(null);
  const end = useOverdueEnd(onLoadOverdue);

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

  const redirect = useRef({ address: '', count: 0 });
  const admit = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    const address = secured(url);
    const count = address === redirect.current.address ? redirect.current.count + 1 : 1;
    // A site that always leads back from there has no other page than the one that is refused.
    if (address === url || isTopFrame === false || count > MAX_REDIRECTS)
      return mayLoad(url, props.onShouldStartLoadWithRequest);
    redirect.current = { address, count };
    view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true;`);
    return false;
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
      source={'uri' in props.source ? { ...props.source, uri: secured(props.source.uri) } : props.source}
      // On iOS the library would draw it until the load ends.
      renderLoading={end.isOverdue ? () => <></> : props.renderLoading}
      // Android would empty the app's one cookie store, and with it the storefront session.
      incognito={props.incognito && os === 'ios'}
      originWhitelist={ANY_ADDRESS}
      // Android gives a page the shopper's place without asking, once the app may use it.
      geolocationEnabled={false}
      // Android would open a page's new window in the browser, from which nothing leads back.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={admit}
      onLoadStart={({ nativeEvent }) => {
        if (nativeEvent.url !== redirect.current.address) redirect.current.count = 0;
        onLoadStart?.();
      }}
      onLoadProgress={({ nativeEvent }) => {
        end.follow(nativeEvent.progress);
        onLoadProgress?.(nativeEvent);
      }}
      onLoadEnd={({ nativeEvent }) => {
        end.stop();
        onLoadEnd?.(nativeEvent);
      }}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      // Always given: iOS injects no scripts into a view without a message handler.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent)}
      renderError={() => <PageFailure retry={() => view.current?.reload()} />}
      onContentProcessDidTerminate={recover}
      onRenderProcessGone={recover}
    />
  );
}
