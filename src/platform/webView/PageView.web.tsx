/*
 * Shows a web page in the browser through a div that FrameBrowser fills with a frame, with a
 * failure notice or a loading cover beside it. The engine reads its props through a ref, so
 * callbacks that change with a render reach it without another load. They are wrapped to keep the
 * two flags before they pass an event on.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FrameBrowser } from './browser/FrameBrowser';
import { PageFailure } from './PageFailure';
import type { WebViewProps } from './types';

/** The browser's. */
export function PageView(props: WebViewProps) {
  const { ref, source, style, startInLoadingState, renderLoading } = props;
  const container = useRef<HTMLDivElement>(null);
  const browser = useRef<FrameBrowser>(null);
  const latestProps = useRef(props);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  // Without a dependency list this follows each render, and as a layout effect it comes before the
  // effect below. The engine's first onLoadStart thus already finds the wrapped callbacks.
  useLayoutEffect(() => {
    latestProps.current = {
      ...props,
      onLoadStart() {
        setHasFailed(false);
        props.onLoadStart?.();
      },
      onError(error) {
        setHasFailed(true);
        props.onError?.(error);
      },
      onLoadEnd(page) {
        // Not set back by later loads, so the loading cover belongs to the first load alone.
        setHasLoaded(true);
        props.onLoadEnd?.(page);
      },
    };
  });

  // Compared by content: a source that is built anew on each render does not load again.
  const sourceText = JSON.stringify(source);
  useEffect(() => {
    if (!container.current) return;
    const engine = new FrameBrowser(container.current, () => latestProps.current);
    browser.current = engine;
    engine.open(JSON.parse(sourceText));
    // Stops a load that is still pending and takes its frame away before another source opens.
    return () => engine.dispose();
  }, [sourceText]);

  useImperativeHandle(ref, () => ({
    goBack: () => browser.current?.goBack(),
    reload: () => browser.current?.reload(),
    injectJavaScript: (script) => browser.current?.injectJavaScript(script),
  }));

  return (
    <View style={[styles.view, style]}>
      <div ref={container} style={fill} />
      {hasFailed && <PageFailure retry={() => browser.current?.reload()} />}
      {startInLoadingState &&
        !hasLoaded &&
        (renderLoading?.() ?? <ActivityIndicator aria-label="Loading" color="gray" style={styles.loading} />)}
    </View>
  );
}

const fill: CSSProperties = { position: 'absolute', inset: 0 };

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  loading: { flex: 1, backgroundColor: 'white' },
});
