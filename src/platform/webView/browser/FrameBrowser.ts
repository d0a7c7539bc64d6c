/*
 * Keeps the history and address of a web view, and reports its progress to the owner. Pages come
 * in through open: HTML goes straight to show, an address goes through load, which follows
 * redirects before it calls show. Going back and reloading call open as well, with a shortened
 * history to which the page is added again. A load that starts aborts the pending one, and the
 * props are read afresh whenever they are needed.
 */
import { mayLoad } from '@/platform/webView/mayLoad';
import type { PageRequest, WebViewHandle, WebViewProps, WebViewSource } from '@/platform/webView/types';
import { fetchPage } from './fetchPage';
import { runScript, showPage } from './showPage';

const MAX_REDIRECTS = 20;

/**
 * The engine of the browser's web view. It fetches each page itself and writes it into a frame: that is
 * how it can send headers, refuse a navigation and run scripts first, as a phone's web view does.
 */
export class FrameBrowser implements WebViewHandle {
  private history: WebViewSource[] = [];
  /** Until the page leads on, the later ones are still there. */
  private canGoForward = false;
  private frame?: HTMLIFrameElement;
  private pendingLoad?: AbortController;
  private url = 'about:blank';

  constructor(
    private readonly container: HTMLElement,
    private readonly getProps: () => WebViewProps,
  ) {}

  open(source: WebViewSource, earlierPages = this.history): void {
    if ('html' in source) {
      // HTML needs no request, so load does not run to abort the pending one, which would later
      // replace this page with its own.
      this.pendingLoad?.abort();
      this.begin(source.baseUrl ?? 'about:blank');
      this.show(source.html, [...earlierPages, source]);
    } else {
      void this.load({ ...source, uri: new URL(source.uri, window.location.href).href }, earlierPages);
    }
  }

  goBack(): void {
    const previous = this.history.at(-2);
    if (!previous) return;
    this.canGoForward = true;
    // From [A, B, C] this opens B after [A], so the history becomes [A, B].
    this.open(previous, this.history.slice(0, -2));
  }

  reload(): void {
    const current = this.history.at(-1);
    if (current) this.open(current, this.history.slice(0, -1));
  }

  injectJavaScript(script: string): void {
    if (this.frame) runScript(this.frame, script);
  }

  dispose(): void {
    this.pendingLoad?.abort();
    this.frame?.remove();
  }

  private async load(first: PageRequest, earlierPages: WebViewSource[]): Promise<void> {
    // Asked before the abort below, so a refused address leaves a pending load running.
    if (!mayLoad(first.uri, this.getProps().onShouldStartLoadWithRequest)) return;
    this.pendingLoad?.abort();
    this.pendingLoad = new AbortController();
    const { signal } = this.pendingLoad;
    // Kept because begin overwrites the address on each hop. A refused redirect puts it back, as
    // the frame has not changed.
    const shownUrl = this.url;
    let request = first;

    try {
      // Counting from 0 to 20 allows 21 requests, the first and 20 redirects. If the last answer
      // redirects too, the load fails.
      for (let hop = 0; hop <= MAX_REDIRECTS; hop++) {
        this.begin(request.uri);
        const step = await fetchPage(request, this.getProps(), signal);
        if (signal.aborted) return;
        // The history takes the request that gave the page, so a reload does not go through the
        // redirects again.
        if ('html' in step) return this.show(step.html, [...earlierPages, request]);
        if (!mayLoad(step.redirect.uri, this.getProps().onShouldStartLoadWithRequest)) {
          this.url = shownUrl;
          return this.getProps().onLoadEnd?.({ url: shownUrl });
        }
        request = step.redirect;
      }
      throw new Error('Too many redirects');
    } catch (error) {
      if (signal.aborted) return;
      const description = error instanceof Error ? error.message : String(error);
      this.getProps().onError?.({ url: request.uri, description });
      // The empty page's load event still brings onLoadEnd, and the failed request enters the
      // history, where reload finds it.
      this.show('', [...earlierPages, request]);
    }
  }

  private begin(url: string): void {
    this.url = url;
    this.getProps().onLoadStart?.();
    this.report(true);
  }

  private report(loading: boolean): void {
    const { url, frame, history, canGoForward } = this;
    const { onNavigationStateChange, onLoadProgress } = this.getProps();
    onNavigationStateChange?.({
      url,
      loading,
      title: frame?.contentDocument?.title ?? '',
      canGoBack: history.length > 1,
      canGoForward,
    });
    onLoadProgress?.({ url, progress: loading ? 0.1 : 1 });
  }

  private show(html: string, history: WebViewSource[]): void {
    const { label, injectedJavaScriptBeforeContentLoaded, injectedJavaScript } = this.getProps();
    // Each page's callbacks keep their own address, as this.url already names the next page while
    // that one loads.
    let pageUrl = this.url;
    this.history = history;
    this.frame = showPage(this.container, {
      url: pageUrl,
      html,
      label,
      scriptBefore: injectedJavaScriptBeforeContentLoaded,
      scriptAfter: injectedJavaScript,
      onNavigate: (request) => {
        this.canGoForward = false;
        this.open(request);
      },
      onAddressChange: (url) => {
        pageUrl = url;
        this.url = url;
        this.report(false);
      },
      onMessage: (data) => this.getProps().onMessage?.({ data, url: pageUrl }),
      onTouchStart: () => this.getProps().onTouchStart?.(),
      onLoad: () => {
        this.report(false);
        this.getProps().onLoadEnd?.({ url: pageUrl });
      },
    });
    // Reported again because the history has just changed, and canGoBack with it.
    this.report(true);
  }
}
