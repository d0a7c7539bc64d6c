/*
 * Serves drawn pictures by address. A name under `/is/image` is tried as a quiz picture, then as
 * an editorial one unless it starts with `s7-`, and last as a product's view in one colour.
 * Handlers work out subject and size, the picture modules draw, and `pictureResponse` makes the
 * answer.
 */
import { kebabCase } from 'es-toolkit/string/kebabCase';
import { type Context, Hono } from 'hono';
import { findOwner, findVariant } from '@/sandbox/catalogue/catalogue';
import { EDITORIAL_SIZES, editorialPicture } from './editorialPicture';
import { giftBoxingBanner } from './giftBoxingBanner';
import { originalRoutes } from './originals/originalRoutes';
import { pictureResponse } from './pictureResponse';
import { isView, productPicture } from './productPicture';
import { quizPicture } from './quizPicture';
import type { Size, Subject } from './types';

const FULL_SIZE: Size = { width: 1200, height: 1500 };
const SWATCH_SIZE: Size = { width: 120, height: 120 };

const PRESETS = new Map<string, Size>([
  ['plpSwatch', { width: 60, height: 60 }],
  ['qm_df_40_swatch', SWATCH_SIZE],
  ['qm_1x1_ctl', { width: 600, height: 600 }],
  ['qmapp', { width: 640, height: 800 }],
  ['plpMob', { width: 640, height: 800 }],
  ['qm_df_rv_sq_lif', { width: 480, height: 600 }],
  ['zuzir_wardrobe', { width: 864, height: 864 }],
  ['qma10_423_cart', { width: 338, height: 423 }],
  ['qma10_506_630', { width: 506, height: 630 }],
  ['qm_df_pdp_4_5_mob', FULL_SIZE],
  ['qm_df_zoom_lif', { width: 2000, height: 2500 }],
]);

/** The size of the last preset, which is a name between two "$" in the query. */
function presetSize(c: Context): Size | undefined {
  const query = new URL(c.req.url).search.replaceAll('%24', '$');
  // The last preset wins: `?$qmapp$?$qm_df_zoom_lif$` gives 2000 by 2500. An unknown name gives
  // undefined, and the caller falls back to a size of its own.
  return PRESETS.get([...query.matchAll(/\$(\w+)\$/g)].at(-1)?.[1] ?? '');
}

/** Without a colour, a variant's id shows its own and a product's id shows the first. */
function subjectOf(id: string, colourSlug: string | undefined): Subject | undefined {
  const product = findOwner(id);
  if (!product) return undefined;
  const wanted = colourSlug ?? kebabCase(findVariant(id)?.variant.values[product.colourAttributeId] ?? '');
  // A colour that was asked for but is not among the product's gives undefined, hence a 404, and
  // never the first colour instead.
  const colour = wanted ? product.colours.find(({ name }) => kebabCase(name) === wanted) : product.colours[0];
  return colour && { garment: product.garment, pattern: product.pattern, hex: colour.hex };
}

export function createImageServer() {
  const app = new Hono();

  app.get('/is/image/:company/:name', (c) => {
    const name = c.req.param('name');
    // This has to come before the `s7-` check, which takes any other name for an editorial
    // picture.
    if (name.startsWith('style_quiz_')) {
      const picture = quizPicture(name.replace(/^style_quiz_|_img$/g, ''));
      return picture ? pictureResponse(c, picture) : c.text('No such picture', 404);
    }
    if (!name.startsWith('s7-'))
      return pictureResponse(c, editorialPicture(name, presetSize(c) ?? EDITORIAL_SIZES.tall));

    // `s7-100001~red_lifestyle` gives the id `100001`, the colour `red` and the view `lifestyle`.
    // The id ends at the first `~` or `_`, while the view may contain underscores.
    const [, id = '', colourSlug, view = ''] = /^s7-([^~_]+)(?:~([^_]+))?_(\w+)$/.exec(name) ?? [];
    const subject = subjectOf(id, colourSlug);
    if (!subject || !isView(view)) return c.text('No such picture', 404);
    const storedSize = view === 'swatch' ? SWATCH_SIZE : FULL_SIZE;
    return pictureResponse(c, productPicture(subject, view, presetSize(c) ?? storedSize));
  });

  app.route('/is/content', originalRoutes());
  app.get('/banners/gift-boxing', (c) => pictureResponse(c, giftBoxingBanner()));

  // Here the path settles the size, and presets are not read.
  for (const [shape, size] of Object.entries(EDITORIAL_SIZES)) {
    app.get(`/editorial/${shape}/:name`, (c) =>
      pictureResponse(c, editorialPicture(c.req.param('name'), size, c.req.query('shade'))),
    );
  }
  return app;
}
