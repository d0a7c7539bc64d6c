import { readFile } from 'node:fs/promises';
import {
  request as httpRequest,
  type IncomingMessage,
  type RequestListener,
  type ServerResponse,
} from 'node:http';
import { join, relative } from 'node:path';
import { text as readText } from 'node:stream/consumers';
import { stripVTControlCharacters } from 'node:util';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Where the browser build comes from. */
export interface AppSource {
  page(): Promise<string>;
  /** Serves its scripts, fonts and pictures. */
  files: RequestListener;
}

/** The output of `expo export`. */
export function exportedApp(folder: string): AppSource {
  const files = new Hono().use(
    async (context, next) => {
      // Every exported file has its hash in its name.
      context.header('cache-control', 'public, max-age=31536000, immutable');
      await next();
    },
    serveStatic({ root: relative(process.cwd(), folder) }),
  );

  return {
    page: () => readFile(join(folder, 'index.html'), 'utf8'),
    files: getRequestListener(files.fetch, { overrideGlobalObjects: false }),
  };
}

/** What the bundler says of code that it cannot build, without the bundler's own stack. */
export function explainBuildFailure(answer: string): string {
  const { message }: { message?: string } = JSON.parse(answer);
  return stripVTControlCharacters(message ?? answer);
}

/** Without it, a browser shows nothing of code that could not be built: neither as it is edited, nor at a reload. */
const FAILURE_NOTE = `<script>
  function showBuildFailure(message) {
    const note = document.createElement('pre');
    note.style.cssText = 'position:fixed;inset:0;z-index:9999;margin:0;padding:64px 16px;overflow:auto;background:#fff;color:#a3161a;white-space:pre-wrap;overflow-wrap:anywhere;font:13px/1.5 monospace';
    note.textContent = message + '\\n\\nReload once it is mended.';
    document.body.replaceChildren(note);
  }
  addEventListener('error', ({ error }) => {
    // Only what the bundler says of a build has an original message.
    if (error?.originalMessage) showBuildFailure(error.message);
  });
</script>`;

async function sendBuildFailure(answer: IncomingMessage, response: ServerResponse) {
  const message = explainBuildFailure(await readText(answer));
  response
    .writeHead(200, { 'content-type': 'text/javascript; charset=utf-8' })
    .end(`showBuildFailure(${JSON.stringify(message)})`);
}

/** A running `expo start`. */
export function bundledApp(bundlerUrl: string): AppSource {
  return {
    async page() {
      const answer = await fetch(bundlerUrl, { headers: { accept: 'text/html' } });
      return (await answer.text()).replace('</head>', `${FAILURE_NOTE}</head>`);
    },
    files(request, response) {
      const { method, url = '/' } = request;
      const headers = { ...request.headers, 'accept-encoding': 'identity' };
      const forwarded = httpRequest(new URL(url, bundlerUrl), { method, headers }, (answer) => {
        if (answer.statusCode === 500 && request.headers['sec-fetch-dest'] === 'script')
          return sendBuildFailure(answer, response).catch(() => response.destroy());
        answer.pipe(response.writeHead(answer.statusCode ?? 502, answer.headers));
      });
      forwarded.on('error', () => response.destroy());
      request.pipe(forwarded);
    },
  };
}
