/*
 * Places orders and shows them to the shopper who made them. A new order comes from placeOrder,
 * while both reading routes search everyOrderOf, which includes failed orders. Either way
 * orderDocument turns the order into the answer.
 */
import { Hono } from 'hono';
import { object, string } from 'yup';
import { everyOrderOf } from '@/sandbox/shop/orders/orderHistory';
import { placeOrder } from '@/sandbox/shop/orders/placeOrder';
import type { Shop } from '@/sandbox/shop/types';
import { requireBasket, requireOwnCustomerId, requireShopper } from '@/sandbox/shopApi/access';
import { orderDocument } from '@/sandbox/shopApi/documents/orderDocument';
import { Fault } from '@/sandbox/shopApi/Fault';
import { pageOf } from '@/sandbox/shopApi/readDocuments';
import { originOf, readBody } from '@/sandbox/shopApi/requests';

export function orderRoutes(shop: Shop) {
  const routes = new Hono();

  routes.post('/orders', async (c) => {
    const body = await readBody(c, object({ basket_id: string().required() }));
    // Both headers may be absent. They carry the order number given out with a wallet payment and
    // the result that Klarna's page returned.
    const order = placeOrder(shop, requireBasket(shop, c, body.basket_id), {
      orderNumber: c.req.header('x-custom-orderno'),
      redirectResult: c.req.header('x-klarna-redirect-result'),
    });
    return c.json(orderDocument(shop, order, originOf(c)));
  });

  routes.get('/orders/:orderNumber', (c) => {
    // The search covers only the shopper's own orders, so someone else's order number gives the
    // same 404 as an unknown one.
    const order = everyOrderOf(shop, requireShopper(shop, c).customerId).find(
      ({ number }) => number === c.req.param('orderNumber'),
    );
    if (!order) throw new Fault(404, 'OrderNotFoundException', 'The order was not found.');
    return c.json(orderDocument(shop, order, originOf(c)));
  });

  routes.get('/customers/:customerId/orders', (c) => {
    const orders = everyOrderOf(shop, requireOwnCustomerId(shop, c));
    // All orders become documents before pageOf picks the page, so the total can count those
    // beyond it: ten shown of eleven, for example.
    const documents = orders.map((order) => orderDocument(shop, order, originOf(c)));
    return c.json(pageOf(c, 'customer_order', documents));
  });

  return routes;
}
