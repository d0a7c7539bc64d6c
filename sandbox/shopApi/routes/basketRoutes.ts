/*
 * Serves baskets: opening, finding, claiming and deleting them, and changing their lines and
 * coupons. Changes to lines and coupons read and validate the body first, if there is one, and
 * then run inside changeBasket, which supplies the basket and makes the answer. The other handlers
 * find or open the basket themselves and answer with basketDocument. The rules of the shop live in
 * the imported basket functions; the handlers translate requests into their arguments.
 */
import { omit } from 'es-toolkit/object/omit';
import { Hono } from 'hono';
import { array, boolean, number, object, string } from 'yup';
import {
  basketNotFound,
  findBasketOf,
  findBasketsOf,
  mergeBaskets,
  openBasket,
} from '@/sandbox/shop/baskets/baskets';
import { addCoupon } from '@/sandbox/shop/baskets/discounts';
import { addLine, changeLine, newLine, removeLine } from '@/sandbox/shop/baskets/lines';
import { isOtherBrand, isWhiteGlove } from '@/sandbox/shop/baskets/products';
import { setAsideLines } from '@/sandbox/shop/baskets/setAsideLines';
import type { Shop } from '@/sandbox/shop/types';
import { noteChannel, requireBasket, requireOwnCustomerId, requireShopper } from '@/sandbox/shopApi/access';
import { changeBasket } from '@/sandbox/shopApi/changeBasket';
import { basketDocument } from '@/sandbox/shopApi/documents/basketDocument';
import { unlessEmpty } from '@/sandbox/shopApi/documents/unlessEmpty';
import { API_VERSION, Fault } from '@/sandbox/shopApi/Fault';
import { customAttributesOf, originOf, readBody, requireById } from '@/sandbox/shopApi/requests';

/**
 * Both line schemas build on this: a new line needs at least 1, while a change may also send 0.
 * The min calls return new schemas and leave this one as it is.
 */
const quantity = number().integer().max(999);

/**
 * An option value may be an empty string, which defined() accepts and required() would refuse.
 * Members that are not listed here pass validation too, which is how custom attributes get through
 * to lineAttributesOf.
 */
const newLinesSchema = array(
  object({
    product_id: string().required(),
    quantity: quantity.min(1).required(),
    c_fromStoreId: string().nullable(),
    option_items: array(object({ option_id: string().required(), option_value_id: string().defined() })),
  }),
).required();

const lineChangesSchema = object({
  product_id: string(),
  quantity: quantity.min(0),
  gift: boolean(),
  c_fromStoreId: string().nullable(),
});

const referenceSchema = object({ basket_id: string().required(), customer_id: string().required() });

/**
 * The store has its own argument in addLine and changeLine, so it must not be stored a second time
 * among the custom attributes.
 */
const lineAttributesOf = (body: object) => omit(customAttributesOf(body), ['c_fromStoreId']);

export function basketRoutes(shop: Shop) {
  const routes = new Hono();

  routes.get('/customers/:customerId/baskets', (c) => {
    const baskets = findBasketsOf(shop, requireOwnCustomerId(shop, c))
      .map((basket) => basketDocument(shop, noteChannel(basket, c), originOf(c)))
      .reverse();
    // A shopper without baskets gets a total of 0 and no `baskets` member, as JSON leaves out
    // undefined.
    return c.json({ _v: API_VERSION, total: baskets.length, baskets: unlessEmpty(baskets) });
  });

  routes.post('/baskets', (c) => {
    const basket = openBasket(shop, requireShopper(shop, c).customerId);
    return c.json(basketDocument(shop, noteChannel(basket, c), originOf(c)));
  });

  // A guest whose token has lapsed claims the old basket by knowing both its id and its owner's. The promo codes stay behind.
  routes.post('/baskets/reference', async (c) => {
    const body = await readBody(c, referenceSchema);
    const { customerId } = requireShopper(shop, c);
    const source = shop.baskets.get(body.basket_id);
    // An unknown basket fails the same test, since its undefined owner never equals the required
    // customer_id. The second condition keeps members' baskets from being claimed this way, even
    // by someone who knows both ids.
    if (source?.customerId !== body.customer_id || shop.members.has(body.customer_id)) {
      // The refusal also names the basket that the shopper already has, if there is one.
      const claimed = findBasketOf(shop, customerId);
      throw basketNotFound(body.basket_id, claimed?.id);
    }
    const basket = openBasket(shop, customerId);
    // The coupons are emptied on a copy, so the stored basket keeps its own.
    mergeBaskets(shop, { ...source, coupons: [] }, basket);
    return c.json(basketDocument(shop, noteChannel(basket, c), originOf(c)));
  });

  routes.get('/baskets/:basketId', (c) => c.json(basketDocument(shop, requireBasket(shop, c), originOf(c))));

  routes.patch('/baskets/:basketId', (c) => {
    const basket = requireBasket(shop, c);
    const origin = originOf(c);
    // The check runs before basketDocument below, so the answer shows the basket without the lines
    // set aside. For a Tamsel channel the lines of other brands go first, and white-glove lines
    // are then sought among what remains. Without isBasketCall=true, the PATCH changes no lines
    // and just returns the basket.
    const report =
      c.req.query('isBasketCall') !== 'true'
        ? {}
        : {
            c_nonTamselProductsToWishlist: basket.channel.isTamsel
              ? setAsideLines(shop, basket, origin, isOtherBrand)
              : undefined,
            c_wgProductsToWishList: setAsideLines(shop, basket, origin, isWhiteGlove),
          };
    return c.json({ ...basketDocument(shop, basket, origin), ...report });
  });

  routes.delete('/baskets/:basketId', (c) => {
    // requireBasket comes first, so a basket that it refuses to this shopper is not deleted.
    shop.baskets.delete(requireBasket(shop, c).id);
    return c.body(null, 204);
  });

  routes.post('/baskets/:basketId/items', async (c) => {
    const items = await readBody(c, newLinesSchema);
    return changeBasket(shop, c, (basket) => {
      // A request without the header keeps the postal code from an earlier one.
      basket.postalCodeHint = c.req.header('x-user-zipcode') ?? basket.postalCodeHint;
      for (const item of items) {
        const options = (item.option_items ?? []).map((option) => ({
          id: option.option_id,
          valueId: option.option_value_id,
        }));
        // The options and custom attributes replace whatever newLine set for them.
        const line = { ...newLine(item.product_id, item.quantity), options, custom: lineAttributesOf(item) };
        addLine(shop, basket, line, item.c_fromStoreId);
      }
    });
  });

  // Only a removal answers 404 to a line that is gone.
  routes.patch('/baskets/:basketId/items/:itemId', async (c) => {
    const body = await readBody(c, lineChangesSchema);
    return changeBasket(shop, c, (basket) => {
      const itemId = c.req.param('itemId');
      const line = basket.lines.find(({ id }) => id === itemId);
      if (!line)
        throw new Fault(400, 'InvalidProductItemIdException', `'${itemId}' is no item of the basket.`);
      // Members that were not sent arrive as undefined, which is different from a null
      // c_fromStoreId: null takes the line off its store. With isBopis=true the store in the query
      // wins over the one in the body.
      changeLine(shop, basket, line, {
        variantId: body.product_id,
        quantity: body.quantity,
        gift: body.gift,
        storeId: c.req.query('isBopis') === 'true' ? c.req.query('storeID') : body.c_fromStoreId,
        custom: lineAttributesOf(body),
      });
    });
  });

  // requireById turns a line that is gone into a 404 of type ProductItemNotFoundException, unlike
  // the 400 of the PATCH above.
  routes.delete('/baskets/:basketId/items/:itemId', (c) =>
    changeBasket(shop, c, (basket) =>
      removeLine(basket, requireById(basket.lines, c.req.param('itemId'), 'ProductItem')),
    ),
  );

  routes.post('/baskets/:basketId/coupons', async (c) => {
    const { code } = await readBody(c, object({ code: string().required() }));
    return changeBasket(shop, c, (basket) => addCoupon(basket, code));
  });

  routes.delete('/baskets/:basketId/coupons/:couponId', (c) =>
    changeBasket(shop, c, (basket) => {
      // The path names the id of the coupon's entry in the basket, not the code that the shopper
      // typed.
      const coupon = requireById(basket.coupons, c.req.param('couponId'), 'CouponItem');
      basket.coupons = basket.coupons.filter((each) => each !== coupon);
    }),
  );

  return routes;
}
