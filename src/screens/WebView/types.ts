import type { WebViewMessage } from '@/platform/webView/types';

export type PageMessageHandler =
  | ((message: WebViewMessage) => void)
  | ((message: WebViewMessage) => Promise<{ loading?: boolean } | undefined>);
