import { readFile } from 'node:fs/promises';
import { request as httpRequest, type RequestListener } from 'node:http';
import { join, relative } from 'node:path';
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

/** A running `expo start`. */
export function bundledApp(bundlerUrl: string): AppSource {
  return {
    page: async () => (await fetch(bundlerUrl, { headers: { accept: 'text/html' } })).text(),
    files(request, response) {
      const { method, headers, url = '/' } = request;
      const forwarded = httpRequest(new URL(url, bundlerUrl), { method, headers }, (answer) => {
        answer.pipe(response.writeHead(answer.statusCode ?? 502, answer.headers));
      });
      forwarded.on('error', () => response.destroy());
      request.pipe(forwarded);
    },
  };
}
