import { type PropsWithChildren, useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getRootInsets } from './safeArea/safeArea';
import { dragPages } from './scroll/browser/dragPages';
import { SystemDialogs } from './simulator/dialogs';

/** Gives the app a phone's insets, and draws what a phone's system would draw over it. */
export function PlatformHost({ children }: PropsWithChildren) {
  const { width, height } = useWindowDimensions();
  const frame = useMemo(() => ({ x: 0, y: 0, width, height }), [width, height]);

  useEffect(() => {
    const mounted = new AbortController();
    dragPages(document.body, mounted.signal);
    return () => mounted.abort();
  }, []);

  return (
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={getRootInsets()}>
        {/* On a phone, what is in view moves down when something above it grows. */}
        <style>{'* { overflow-anchor: none }'}</style>
        {children}
        <SystemDialogs />
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
