/*
 * Sends one request of a page load and returns either the page's HTML or the request that a
 * redirect asks for. It does not follow the redirect itself, so the caller can check the next
 * address first. An address of another origin is not requested and gives a notice page instead.
 */
import { escape as escapeHtml } from 'es-toolkit/string/escape';
import { sendRequest } from '@/platform/http/sendRequest';
import type { PageRequest, WebViewProps } from '@/platform/webView/types';

type Settings = Pick<WebViewProps, 'userAgent' | 'basicAuthCredential'>;

const noticePage = (title: string, detail: string): string =>
  `<!doctype html><html lang="en"><title>${title}</title>
  <main style="margin:30vh 24px;font:15px system-ui;text-align:center;color:#555;overflow-wrap:anywhere">
  <h1 style="font-size:18px;color:#000">${title}</h1><p>${escapeHtml(detail)}</p></main></html>`;

/** One step of a page load, sent with the app's cookies: either the page, or where it redirects to. */
export async function fetchPage(
  request: PageRequest,
  { userAgent, basicAuthCredential }: Settings,
  signal: AbortSignal,
): Promise<{ html: string } | { redirect: PageRequest }> {
  const { uri, method, body } = request;
  if (new URL(uri).origin !== window.location.origin) {
    return { html: noticePage('This page is outside the sandbox', uri) };
  }

  const credential = basicAuthCredential && `${basicAuthCredential.username}:${basicAuthCredential.password}`;
  // The request's own headers are spread last, so they replace those of the same name set here.
  const answer = await sendRequest(uri, {
    method,
    body,
    signal,
    headers: {
      accept: 'text/html',
      authorization: credential && `Basic ${btoa(credential)}`,
      'content-type': body === undefined ? undefined : 'application/x-www-form-urlencoded',
      'user-agent': userAgent,
      'x-mirror-redirect': 'manual',
      ...request.headers,
    },
  });

  const { location, 'x-mirror-status': status } = answer.headers;
  if (!location || !status) return { html: answer.body };
  // These two statuses repeat the method and body. After another one, such as 303, a posted form
  // goes on without either, though its headers stay.
  const keepsMethod = status === '307' || status === '308';
  return {
    redirect: {
      uri: new URL(location, uri).href,
      headers: request.headers,
      ...(keepsMethod && { method, body }),
    },
  };
}
