import type { WebViewMessage } from '@/platform/webView/types';

/** The web view's screen, for an opener that is asked from it. */
export interface PageScreen {
  /** Closes it, wherever it lies by then. */
  close(): void;
  /** Whether the shopper has gone elsewhere. */
  hasLeft(): boolean;
}

export type PageMessageHandler =
  | ((message: WebViewMessage, screen: PageScreen) => void)
  | ((message: WebViewMessage, screen: PageScreen) => Promise<{ loading?: boolean } | undefined>);
