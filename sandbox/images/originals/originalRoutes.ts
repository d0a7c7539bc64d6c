/*
 * Serves the season film, the product films and the PDF tear sheets of home goods. Films pass
 * through one helper that honours byte ranges, while a tear sheet is built on request from the
 * catalogue. A name that fits neither kind ends in a 404.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { type Context, Hono } from 'hono';
import { findOwner, findVariant } from '@/sandbox/catalogue/catalogue';
import { tearSheet } from './tearSheet';

/** An iPhone plays only what it may ask for in pieces. */
function filmResponse(c: Context, film: Buffer): Response {
  const headers = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes' };
  // Only a single range with a start matches; for "bytes=-500" or a list of ranges the whole film
  // goes out with status 200.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('range') ?? '') ?? [];
  if (!from) return c.body(new Uint8Array(film), 200, headers);

  const first = Number(from);
  // Of 1000 bytes, "900-" and "900-5000" both end at 999, while a start of 1000 lies beyond the
  // end and gets 416.
  const last = Math.min(to ? Number(to) : Infinity, film.length - 1);
  if (first > last) return c.body(null, 416, { 'Content-Range': `bytes */${film.length}` });
  return c.body(new Uint8Array(film.subarray(first, last + 1)), 206, {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${film.length}`,
  });
}

/** The stored files behind the "video" and the tear-sheet image groups. */
export function originalRoutes() {
  const routes = new Hono();

  // This fixed path also fits the pattern of the next route, so it has to be registered first.
  routes.get('/editorial/season.mp4', async (c) =>
    filmResponse(c, await readFile(path.join(__dirname, 'season.mp4'))),
  );

  routes.get('/:company/:name', async (c) => {
    const [, id = '', view] = /^s7-([^~_]+)[^_]*_([\w-]+)$/.exec(c.req.param('name')) ?? [];
    const product = findOwner(id);
    if (view === 'video' && product?.film) {
      return filmResponse(c, await readFile(path.join(__dirname, product.film)));
    }
    const found = findVariant(id);
    if (view === 'qm-tearsheetpdf' && found?.product.kind === 'homeGood') {
      return c.body(tearSheet(found), 200, { 'Content-Type': 'application/pdf' });
    }
    return c.text('No such file', 404);
  });

  return routes;
}
