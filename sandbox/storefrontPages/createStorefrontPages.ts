/*
 * Answers the storefront's GET addresses with fonts, monogram pictures and HTML pages. A request
 * is tried first as a font, then as a monogram picture, and then against the `PAGES` table, where
 * the first entry that yields a page wins. The page is sent in the full layout, or as a bare
 * fragment when the query has `format=ajax`. An address that nothing claims gets the not-found
 * page with status 404.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import { findStore } from '@/sandbox/catalogue/stores';
import { editorialImageUrl } from '@/sandbox/images/imageUrl';
import { fontPicture, threadPicture } from '@/sandbox/images/monogramPicture';
import { pictureResponse } from '@/sandbox/images/pictureResponse';
import {
  appointment,
  DATA_PROTECTION,
  FAQ,
  GIFT_SERVICES,
  HOME_CARE,
  HOME_DELIVERY,
  MONOGRAM_PLACEMENT,
  PRIVACY,
  TERMS,
} from './articles';
import { fragment, layout, type Page } from './layout';
import { sizeChart } from './sizeChart';
import { STORE_DIRECTORY, storePage } from './storePages';

/**
 * The width and height give the browser the 16:9 shape before the picture loads, so the text below
 * does not jump; the stylesheet then scales it to the column.
 */
const picture = (name: string) =>
  html`<img src="${editorialImageUrl('', name, 'wide')}" width="1200" height="675" alt="" />`;

const HOME: Page = {
  title: 'Made to Be Kept',
  body: html`${picture('men')}
    <p class="centred">Tailoring, knitwear and things for the home that only improve with the years.</p>
    ${picture('women')}${picture('home')}`,
};

/** A heart's two links. The page's own styles show the one that applies. */
const heart = (productId: string) => html`<style>.remove-favorites { display: none; }</style>
  <div class="add-to-favorites" data-item="${productId}">
    <a class="add-to-favorites-link">Add to wishlist</a><a class="remove-favorites">Remove from wishlist</a>
  </div>`;

const LOOKBOOK: Page = {
  title: 'The Lookbook',
  body: html`${picture('women')}<p class="centred">The polo shirt, worn all summer.</p>${heart(samples.polo.id)}`,
};

const NOT_FOUND: Page = {
  title: 'Page Not Found',
  body: html`${picture('sweaters')}
    <p class="centred">We are sorry, we could not find that page. It may have moved, or the piece may have sold out.</p>
    <p class="centred"><a href="/">Go to the home page</a></p>`,
};

/** Where the shopper login redirects to. The app reads the address alone. */
const LOGIN_RETURN: Page = { title: 'One Moment', body: html`<p class="centred">Returning to the app.</p>` };

/**
 * Gives undefined for a missing or unknown store, which makes the router go on to later patterns
 * and in the end to the 404 page.
 */
function pageOfStore(id = ''): Page | undefined {
  const store = findStore(id);
  return store && storePage(store);
}

/** Tried in order on the path and the query together, as help articles are named in the query. */
const PAGES: [address: RegExp, page: (c: Context, match: RegExpExecArray) => Page | undefined][] = [
  [/^\/(\?|$)/, () => HOME],
  [/^\/slasqmapp(\?|$)/, () => LOGIN_RETURN],
  [/^\/size-chart-(\w+)\//, (_, [, division]) => sizeChart(division)],
  [/\/DynamicSizeChart-Show/, (c) => sizeChart(findOwner(c.req.query('pid') ?? '')?.division)],
  [/\/Stores-Appointment/, (c) => appointment(findStore(c.req.query('StoreID') ?? '')?.name)],
  [/^\/Stores-ShowStates/, () => STORE_DIRECTORY],
  [/^\/Stores-Details/, (c) => pageOfStore(c.req.query('StoreID'))],
  [/^\/monogram-placement\//, () => MONOGRAM_PLACEMENT],
  [/^\/furniture-and-rugs/, () => HOME_CARE],
  [/^\/support\?a=Gift-Services/, () => GIFT_SERVICES],
  [/^\/support\?a=Home-Shipping/, () => HOME_DELIVERY],
  [/^\/contact-our-data-protection-officer\//, () => DATA_PROTECTION],
  [/privacy/i, () => PRIVACY],
  [/terms/i, () => TERMS],
  [/^\/lookbook/, () => LOOKBOOK],
  [/^\/(faq|support|customerservice)/, () => FAQ],
];

/**
 * The first group picks the kind of picture, the second the code. For
 * `/library/default/images/monogramming/fontcode/SCR2.jpg` they are `fontcode` and `SCR2`.
 */
const MONOGRAM_PICTURE = /\/images\/monogramming\/(embroiderycolor|fontcode)\/(\w+)\.jpg$/;

/** The website is set in the app's typefaces, under the names by which the app's size chart knows them. */
const FONT = /^\/fonts\/(\w+-\w+\.ttf)$/;
/**
 * The name goes straight into a file path, so it must have matched `FONT` first: that pattern
 * admits no slash and no dot but the one in `.ttf`, which keeps the read inside the fonts folder.
 */
const readFont = (name: string) => readFile(path.join(__dirname, '../../src/assets/fonts', name));

/**
 * The `*` takes every GET path and the handler never calls `next`, so more specific GET routes
 * have to be registered before this one.
 */
export const createStorefrontPages = () =>
  new Hono().get('*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    // `exec` gives null when the address does not match; the empty array then leaves `font`
    // undefined and the request moves on.
    const [, font] = FONT.exec(pathname) ?? [];
    if (font) return c.body(new Uint8Array(await readFont(font)), 200, { 'Content-Type': 'font/ttf' });
    const [, library, code] = MONOGRAM_PICTURE.exec(pathname) ?? [];
    if (code) return pictureResponse(c, library === 'fontcode' ? fontPicture(code) : threadPicture(code));

    for (const [address, page] of PAGES) {
      // `search` keeps its leading question mark, which patterns such as
      // `/^\/support\?a=Gift-Services/` rely on. Order matters as well:
      // `/customerservice?cid=cs-privacy-notice` fits both the privacy and the FAQ pattern, and
      // gets the notice because that entry stands earlier.
      const match = address.exec(pathname + search);
      // A match alone is not enough. `/Stores-Details` with an unknown store matches but yields no
      // page, so the loop carries on.
      const found = match && page(c, match);
      if (found) return c.html(c.req.query('format') === 'ajax' ? fragment(found) : layout(found));
    }
    return c.html(layout(NOT_FOUND), 404);
  });
