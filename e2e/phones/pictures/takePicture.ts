/*
 * Paints the phone's current views in Chromium and saves a numbered screenshot under the running
 * test's title. No server is needed for the page: a route answers each request with the drawn
 * HTML, a local file or the shop's response.
 */
import { chromium, type Route, test } from '@playwright/test';
import { memoize } from 'es-toolkit/function/memoize';
import { launchOptions } from '@/e2e/support/chromium';
import type { NativeViews } from '../native/NativeViews';
import type { Hardware } from '../native/types';
import { drawPage } from './drawPage';

/** Where a development build looks for its files. */
const METRO = 'http://localhost:8081/';

/**
 * It is called without an argument, so the memoized promise gives every call the same browser
 * page.
 */
const openPage = memoize(async (browser = chromium.launch(launchOptions())) =>
  (await browser).newPage({ deviceScaleFactor: 2 }),
);

let last = '';
let count = 0;

/** Has a browser paint what the phone shows, into `dist/pictures`. */
export async function takePicture(views: NativeViews, { screen, shop }: Hardware, name: string) {
  const html = drawPage(views);
  // An unchanged page takes neither a picture nor a number.
  if (html === last) return;
  last = html;
  const fileOf = (text: string) => text.replace(/[^\w.]+/g, '-').slice(0, 100);
  const path = `dist/pictures/${fileOf(test.info().title)}/${String(++count).padStart(3, '0')}${fileOf(`-${name}`)}.png`;
  const page = await openPage();
  // The earlier handler still holds the previous HTML and shop, so it goes before the new one is
  // set.
  await page.unrouteAll();
  await page.route('**/*', async (route: Route) => {
    const url = route.request().url();
    if (url === METRO) return route.fulfill({ body: html, contentType: 'text/html' });
    if (url.startsWith(METRO)) {
      // "/assets/a/b.png" and "/a/b.png" both lead to a/b.png in the working directory.
      const file = decodeURIComponent(new URL(url).pathname).replace(/^\/(assets\/)?/, '');
      return route.fulfill({ path: file });
    }
    const response = await shop.request(url);
    const headers = { ...Object.fromEntries(response.headers), 'access-control-allow-origin': '*' };
    return route.fulfill({
      status: response.status,
      headers,
      body: Buffer.from(await response.arrayBuffer()),
    });
  });
  await page.setViewportSize({ width: screen.width, height: screen.height });
  await page.goto(METRO, { waitUntil: 'networkidle' });
  await page.screenshot({ path });
}
