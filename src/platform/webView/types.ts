import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageRequest {
  uri: string;
  method?: 'GET' | 'POST';
  /** Sent with the first request only. */
  headers?: Record<string, string>;
  body?: string;
}

export type WebViewSource = PageRequest | { html: string; baseUrl?: string };

interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewMessage {
  data: string;
  /** The address of the page that posted it. */
  url: string;
}

export interface WebViewError {
  url: string;
  description: string;
}

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}

/** Pages talk back with `window.ReactNativeWebView.postMessage(text)`. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** What screen readers call the page. */
  label: string;
  style?: StyleProp<ViewStyle>;
  userAgent?: string;
  basicAuthCredential?: { username: string; password: string };
  /** Runs in every page, before the page's own scripts. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs in every page once its document is complete. */
  injectedJavaScript?: string;
  /** Covers the view with `renderLoading` until the first load ends. */
  startInLoadingState?: boolean;
  renderLoading?(): ReactElement;

  /**
   * Asked before each navigation, redirects included; false stops it. Android does not ask for the first.
   * What it lets through loads in the view if it is a page, and otherwise opens in the app that it belongs to.
   */
  onShouldStartLoadWithRequest?(request: { url: string }): boolean;
  onNavigationStateChange?(navigation: WebViewNavigation): void;
  onLoadStart?(): void;
  onLoadProgress?(event: { url: string; progress: number }): void;
  /** After a failed load too. */
  onLoadEnd?(page: { url: string }): void;
  /** The page has been complete for a second without an `onLoadEnd`, which may never come. */
  onLoadOverdue?(): void;
  onError?(error: WebViewError): void;
  onMessage?(message: WebViewMessage): void;
  /** A finger has come down on the page. */
  onTouchStart?(): void;
  /** The address in `source` was no page's, and has opened in the app that it belongs to. */
  onOpenOutside?(): void;

  // Settings that only a phone has.
  /** iOS only: keeps no cookies, cache or storage once the view has gone. */
  incognito?: boolean;
  /** iOS only: a swipe from the side leads back to the page before. */
  allowsBackForwardNavigationGestures?: boolean;
  scalesPageToFit?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_NO_CACHE';
  androidLayerType?: 'none' | 'software' | 'hardware';
}
