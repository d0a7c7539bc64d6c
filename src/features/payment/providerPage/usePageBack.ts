import { type RefObject, useEffect, useRef, useState } from 'react';
import { useBackKey } from '@/foundation/hooks/useBackKey';
import type { WebViewHandle, WebViewProps } from '@/platform/webView/types';

type Navigation = Parameters<NonNullable<WebViewProps['onNavigationStateChange']>>[0];

/** A page that leads on by script does so sooner after its load. */
const AT_REST_MS = 1000;

/**
 * Android's back key goes back within a provider's pages. On the first it closes them, and so it does on one to which going back
 * has led again.
 */
export function usePageBack(view: RefObject<WebViewHandle | null>) {
  const [canGoBack, setCanGoBack] = useState(false);
  /** The page to which going back has led again. */
  const [ledTo, setLedTo] = useState<string>();
  const isGoingBack = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const waitForRest = (isLoading: boolean) => {
    clearTimeout(rest.current);
    if (isLoading) return;
    rest.current = setTimeout(() => {
      isGoingBack.current = false;
    }, AT_REST_MS);
  };

  useBackKey(
    canGoBack && ledTo === undefined
      ? () => {
          isGoingBack.current = true;
          view.current?.goBack();
        }
      : undefined,
  );

  return {
    followNavigation({ url, loading, canGoBack: hasEarlier, canGoForward }: Navigation) {
      setCanGoBack(hasEarlier);
      // What the shopper has left lies ahead, until another page takes its place.
      if (!canGoForward) setLedTo(isGoingBack.current || url === ledTo ? url : undefined);
      waitForRest(loading);
    },
    followProgress: (progress: number) => waitForRest(progress < 1),
    // What follows is the shopper's doing. No touch is heard of with a screen reader.
    followTouch() {
      isGoingBack.current = false;
    },
  };
}
