/*
 * Sorts requests by path: the preview page, the app's page, the app's own files, and everything
 * else to the backends. The order of the tests matters, since the backends take whatever is left.
 * One origin serves them all, so the app can use `location.origin` as its backend.
 */
import type { RequestListener, ServerResponse } from 'node:http';
import { getCardKey } from '@/sandbox/payments/cardKey';
import type { AppSource } from './appSource';
import { previewPage } from './previewPage';

/**
 * Tested on the path without its query, or `/index.bundle?dev=true` would not end in `.bundle`.
 */
const APP_FILE = /^\/(_expo|assets)\b|\.(bundle|map)$|^\/symbolicate$/;

const sendPage = (response: ServerResponse, html: string) =>
  response
    .writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
    .end(html);

async function appPage(app: AppSource) {
  // Keeps whatever `__SANDBOX__` already holds, and stands in the head so that it is set before
  // scripts in the body run.
  const settings = `globalThis.__SANDBOX__ = { ...globalThis.__SANDBOX__, origin: location.origin, cardPublicKey: '${getCardKey().publicKey}' };`;
  return (await app.page()).replace(
    '</head>',
    `<link rel="icon" href="data:,"><script>${settings}</script></head>`,
  );
}

/** Puts the browser build and its phone frame on the backends' own origin. */
export function createHost(backends: RequestListener, app: AppSource): RequestListener {
  return (request, response) => {
    const [path = '/'] = (request.url ?? '/').split('?');
    const isTypedAddress = request.headers['sec-fetch-dest'] === 'document';

    // Inside the app "/" is the storefront's home page; a person who opens it wants the app.
    if (path === '/preview' || (path === '/' && isTypedAddress)) {
      sendPage(response, previewPage);
    } else if (path === '/app') {
      appPage(app).then(
        (html) => sendPage(response, html),
        (error) => response.writeHead(503).end(`The app is not built: ${error}`),
      );
    } else if (APP_FILE.test(path)) {
      app.files(request, response);
    } else {
      backends(request, response);
    }
  };
}
