/*
 * Serves the pages on which a shopper designs a product, and takes the finished design into the
 * basket. A GET of a product page gives either the storefront's own form or a page that frames the
 * partner's designer, which has a route of its own here. Both send the design by POST to the
 * product page's address, where it is checked before a line is added. Requests for products that
 * cannot be designed go on to the next handler.
 */
import { type Context, Hono } from 'hono';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import { findBasketOf, openBasket } from '@/sandbox/shop/baskets/baskets';
import { addLine, newLine } from '@/sandbox/shop/baskets/lines';
import { findSession, startSession } from '@/sandbox/shop/customers/sessions';
import { createGuest } from '@/sandbox/shop/customers/tokens';
import type { Shop } from '@/sandbox/shop/types';
import { originOf } from '@/sandbox/shopApi/requests';
import { ownDesignerPage, partnerDesignerPage, partnerFrame } from './designerPages';
import { designAttributes, findFlaw, isDesigned, isPartnerDesigned, readDesign } from './designs';

/**
 * The last part must end in .html, and the handlers read nothing but that part:
 * `/town-coat/123.html` gives the file `123.html`.
 */
const PRODUCT_PAGE = '/:title/:file{[^/]+\\.html}';

/**
 * Takes `123.html` from the product routes and a bare `123` from the frame's route alike. Gives
 * undefined both for an unknown product and for one that is not designed, so callers need a single
 * check.
 */
function designedProduct(id = '') {
  const product = findOwner(id.replace(/\.html$/, ''));
  return product && isDesigned(product) ? product : undefined;
}

/** The basket of the storefront session, which starts with a visitor's first add. */
function webBasket(shop: Shop, c: Context) {
  const shopper = findSession(shop, c) ?? createGuest(shop);
  startSession(shop, c, shopper);
  return findBasketOf(shop, shopper.customerId) ?? openBasket(shop, shopper.customerId);
}

/** The storefront's pages of the products that shoppers design, and the partner's designer inside one of them. */
export const createDesigner = (shop: Shop) =>
  new Hono()
    .get('/partner-designer/:id', (c, next) => {
      const product = designedProduct(c.req.param('id'));
      return product ? c.html(partnerFrame(product, readDesign(product, c.req.query('designId')))) : next();
    })
    .get(PRODUCT_PAGE, (c, next) => {
      const product = designedProduct(c.req.param('file'));
      if (!product) return next();
      // The empty default matters: URLSearchParams would write a missing id as the word
      // "undefined", and the frame would then read that as a saved design.
      const { fluidRecipeId, designId = '' } = c.req.query();
      return c.html(
        isPartnerDesigned(product)
          ? partnerDesignerPage(
              product,
              `/partner-designer/${product.id}?${new URLSearchParams({ designId })}`,
            )
          : ownDesignerPage(product, readDesign(product, fluidRecipeId)),
      );
    })
    .post(PRODUCT_PAGE, async (c, next) => {
      const product = designedProduct(c.req.param('file'));
      const variant = product?.variants[0];
      if (!product || !variant) return next();

      // A body that is not JSON becomes undefined, and `Object` turns that or a null into an empty
      // object. Both fields then fall back to empty strings and meet the same checks as any other
      // design, instead of throwing here.
      const { colour = '', lettering = '' } = Object(await c.req.json().catch(() => undefined));
      const design = { colour: String(colour), lettering: String(lettering) };
      // Stock comes first, so a shopper is not asked to correct a design for a piece that has sold
      // out.
      const message =
        shop.stock.level(variant.id) > 0 ? findFlaw(product, design) : 'This piece has sold out.';
      if (message) return c.json({ message }, 400);

      // Reached only once the design has passed, because this call can create a guest and open a
      // basket.
      const basket = webBasket(shop, c);
      addLine(shop, basket, {
        ...newLine(variant.id, 1),
        custom: designAttributes(originOf(c), product, design),
      });
      // Counts lines, not pieces. The page's script takes a count as success and shows a dialog
      // without one.
      return c.json({ count: basket.lines.length });
    });
