import { useRef } from 'react';
import { isIos } from '@/foundation/utils/os';
import type { WebViewHandle, WebViewProps } from '@/platform/webView/types';
import { WebView } from '@/platform/webView/WebView';
import { usePageBack } from './usePageBack';

interface ApprovalWebViewProps extends WebViewProps {
  /** Told every address that the pages lead to, some more than once. */
  onAddress: (url: string) => void;
}

/** A provider's pages, which tell their outcome by the address that they lead to. */
export function ApprovalWebView({ onAddress, ...props }: ApprovalWebViewProps) {
  const view = useRef<WebViewHandle>(null);
  const { followNavigation, followProgress, followTouch } = usePageBack(view);

  return (
    <WebView
      ref={view}
      thirdPartyCookiesEnabled
      startInLoadingState
      allowsBackForwardNavigationGestures
      onTouchStart={followTouch}
      onNavigationStateChange={(page) => {
        followNavigation(page);
        if (isIos) onAddress(page.url);
      }}
      onLoadProgress={({ url, progress }) => {
        followProgress(progress);
        // Android tells of a redirect only so.
        if (!isIos) onAddress(url);
      }}
      {...props}
    />
  );
}
