import { isIos } from '@/foundation/utils/os';
import type { WebViewProps } from '@/platform/webView/types';
import { WebView } from '@/platform/webView/WebView';

interface ApprovalWebViewProps extends WebViewProps {
  /** Told every address that the pages lead to, some more than once. */
  onAddress: (url: string) => void;
}

/** A provider's pages, which tell their outcome by the address that they lead to. */
export function ApprovalWebView({ onAddress, ...props }: ApprovalWebViewProps) {
  const inspect = ({ url }: { url: string }) => onAddress(url);

  return (
    <WebView
      thirdPartyCookiesEnabled
      startInLoadingState
      // Android tells of a redirect only as load progress.
      {...(isIos ? { onNavigationStateChange: inspect } : { onLoadProgress: inspect })}
      {...props}
    />
  );
}
