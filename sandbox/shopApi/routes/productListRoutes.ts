/*
 * Serves a member's product lists, which are kept on the member, and a wardrobe that is worked out
 * from past orders on request. Both kinds have the same ProductList shape, so listDocument and
 * itemDocument can turn either into an answer. Routes that name a list go through requireList,
 * which searches only the signed-in member's kept lists. Changes are made on the objects it finds,
 * and so reach the shop's state without a separate save.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { type Context, Hono } from 'hono';
import { number, object, string } from 'yup';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import { designPicture } from '@/sandbox/designer/designs';
import { productDocument } from '@/sandbox/products/productDocument';
import { isMerchandise } from '@/sandbox/shop/baskets/products';
import { newId } from '@/sandbox/shop/newId';
import { orderHistory } from '@/sandbox/shop/orders/orderHistory';
import type { Member, ProductList, ProductListItem, Shop } from '@/sandbox/shop/types';
import { isTamselApp, requireMember } from '@/sandbox/shopApi/access';
import { unlessEmpty } from '@/sandbox/shopApi/documents/unlessEmpty';
import { Fault } from '@/sandbox/shopApi/Fault';
import { resultOf } from '@/sandbox/shopApi/readDocuments';
import { customAttributesOf, originOf, readBody, requireById } from '@/sandbox/shopApi/requests';

const WARDROBE_TYPE = 'custom_1';

const listSchema = object({ type: string().required(), name: string(), description: string() });
const itemSchema = object({ product_id: string().required(), quantity: number().min(1) });

/** The wardrobe is not kept: it lists what the member has bought. */
function wardrobeOf(shop: Shop, member: Member): ProductList {
  // Flattens all orders into one list of items. Lines with quantity 0 and products that are not
  // merchandise are left out, and each item takes its date from its order.
  const items = orderHistory(shop, member.id).flatMap(({ pricing, placedAt }) =>
    pricing.lines
      .filter(({ line, product }) => line.quantity > 0 && isMerchandise(product))
      .map(({ line, product }) => ({
        id: line.id,
        productId: line.variantId,
        quantity: line.quantity,
        picture: designPicture(line),
        custom: { c_transactionDate: placedAt.toISOString(), c_TamselDivision: product.division },
      })),
  );
  // Of several purchases of one variant, uniqBy keeps the first in the history's order. Bought
  // twice, it appears once, with the id, quantity and date of that first entry; quantities are not
  // added up.
  return {
    id: 'wardrobe',
    type: WARDROBE_TYPE,
    name: 'Wardrobe',
    description: '',
    items: uniqBy(items, ({ productId }) => productId),
  };
}

export function productListRoutes(shop: Shop) {
  const routes = new Hono();

  // The custom attributes are spread first, so they cannot replace id, type or quantity. The full
  // product is built only when the query's expand names it, as in expand=product,images.
  function itemDocument(c: Context, { id, productId, quantity, custom, picture }: ProductListItem) {
    const expand = c.req.query('expand')?.split(',') ?? [];
    return {
      ...custom,
      id,
      type: 'product',
      product_id: productId,
      quantity,
      public: false,
      product: expand.includes('product')
        ? productDocument(productId, {
            origin: originOf(c),
            stock: shop.stock,
            isTamsel: isTamselApp(c),
            expand,
            picture,
          })
        : undefined,
    };
  }

  const listDocument = (c: Context, { items, ...list }: ProductList) => ({
    ...list,
    public: false,
    customer_product_list_items: unlessEmpty(items.map((item) => itemDocument(c, item))),
  });

  // The wardrobe is not among the kept lists, so it can be read only through the list route below,
  // not by its id.
  const requireList = (c: Context) =>
    requireById(requireMember(shop, c).productLists, c.req.param('listId'), 'ProductList');

  routes.get('/', (c) => {
    const member = requireMember(shop, c);
    // With the wardrobe header the answer holds the wardrobe alone; otherwise it holds the kept
    // lists, without the wardrobe.
    const lists =
      c.req.header('x-product-list-type') === WARDROBE_TYPE
        ? [wardrobeOf(shop, member)]
        : member.productLists;
    return c.json(
      resultOf(
        'customer_product_list',
        lists.map((list) => listDocument(c, list)),
      ),
    );
  });

  routes.post('/', async (c) => {
    const { type, name = '', description = '' } = await readBody(c, listSchema);
    // The object that is stored is also the one that is answered, so the client learns the new id
    // at once.
    const list = { id: newId(), type, name, description, items: [] };
    requireMember(shop, c).productLists.push(list);
    return c.json(listDocument(c, list));
  });

  routes.get('/:listId', (c) => c.json(listDocument(c, requireList(c))));

  routes.post('/:listId/items', async (c) => {
    const body = await readBody(c, itemSchema);
    const list = requireList(c);
    const { product_id: productId, quantity = 1 } = body;
    // A product must exist in the catalogue and must not be withdrawn. Being merely out of stock
    // is not tested here.
    if (!findOwner(productId) || shop.stock.isWithdrawn(productId)) {
      throw new Fault(400, 'ProductNotFoundException', `'${productId}' was not found.`, { productId });
    }
    const item = { id: newId(), productId, quantity, custom: customAttributesOf(body) };
    list.items.push(item);
    return c.json(itemDocument(c, item));
  });

  routes.delete('/:listId/items/:itemId', (c) => {
    const list = requireList(c);
    const item = requireById(list.items, c.req.param('itemId'), 'ProductListItem');
    // The item is compared by identity, so exactly the one found above goes, even if the same
    // product is listed twice.
    list.items = list.items.filter((each) => each !== item);
    return c.body(null, 204);
  });

  return routes;
}
