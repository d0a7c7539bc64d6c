import { fetch } from '@/platform/http/fetch';
import type { RequestOptions } from '@/platform/http/sendRequest';
import type { PageRequest } from '@/platform/webView/types';

/** The part of the Navigation API's "navigate" event that is read here. */
interface NavigateEvent extends Event {
  navigationType: string;
  destination: { url: string; sameDocument: boolean };
  formData: Iterable<[string, string]> | null;
}

export interface Page {
  url: string;
  html: string;
  label: string;
  scriptBefore?: string;
  scriptAfter?: string;
  /** The page wants to leave. It has been stopped, and stays until it is replaced. */
  onNavigate(request: PageRequest): void;
  onAddressChange(url: string): void;
  onMessage(data: string): void;
  onTouchStart(): void;
  onLoad(): void;
}

/** A phone drops the errors of injected scripts. */
const guarded = (script = '') => `try {\n${script}\n} catch {}`;

export function runScript(frame: HTMLIFrameElement, script?: string): void {
  const page = frame.contentDocument;
  if (!script || !page) return;
  const element = Object.assign(page.createElement('script'), { textContent: guarded(script) });
  page.documentElement.append(element);
  element.remove();
}

function withScriptFirst(html: string, script?: string): string {
  if (!script) return html;
  const tag = `<script>${guarded(script).replace(/<\/script/gi, '<\\/script')}</script>`;
  return html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + tag);
}

function watchNavigation(view: Window, page: Page) {
  const { navigation } = view as Window & { navigation?: EventTarget };
  navigation?.addEventListener('navigate', (event) => {
    const { destination, formData } = event as NavigateEvent;
    if (destination.sameDocument) return page.onAddressChange(destination.url);
    event.preventDefault();
    page.onNavigate({
      uri: destination.url,
      ...(formData && { method: 'POST', body: new URLSearchParams([...formData]).toString() }),
    });
  });

  // A web view is one window: what asks for another opens in place.
  view.open = (url) => {
    if (url) page.onNavigate({ uri: new URL(url, page.url).href });
    return null;
  };
  view.addEventListener(
    'click',
    ({ target }) => (target as Element).closest?.('a')?.removeAttribute('target'),
    true,
  );
}

function write(frame: HTMLIFrameElement, page: Page) {
  const view = frame.contentWindow;
  if (!view) return;

  // Opening the document gives it the app's address, which a page of the same origin may then make its own.
  view.document.open();
  if (page.url.startsWith(`${window.location.origin}/`)) view.history.replaceState(null, '', page.url);

  Object.assign(view, {
    ReactNativeWebView: { postMessage: (data: unknown) => page.onMessage(String(data)) },
    // As on a phone, a page's own requests share the app's cookies.
    fetch: (address: string, options?: RequestOptions) => fetch(new URL(address, page.url).href, options),
  });
  watchNavigation(view, page);
  view.addEventListener('DOMContentLoaded', () => runScript(frame, page.scriptAfter));
  view.addEventListener('load', page.onLoad);
  view.addEventListener('pointerdown', page.onTouchStart, true);

  view.document.write(withScriptFirst(page.html, page.scriptBefore));
  view.document.close();
}

/** Shows a fetched page in a new frame, so that nothing of the previous page's scripts lives on. */
export function showPage(container: HTMLElement, page: Page): HTMLIFrameElement {
  const frame = Object.assign(document.createElement('iframe'), {
    title: page.label,
    srcdoc: '<!doctype html>',
  });
  frame.style.cssText = 'position:absolute;width:100%;height:100%;border:0;background:#fff';
  // A turn later: a document that is still finishing its own load would swallow the next page's load event.
  frame.addEventListener('load', () => setTimeout(() => write(frame, page)), { once: true });
  container.replaceChildren(frame);
  return frame;
}
