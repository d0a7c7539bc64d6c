/*
 * Assembles the shop API as one Hono app in which all route groups share the same shop state.
 * Registration order matters: the client check comes first so that it runs before any route, and
 * the catch-all comes last so that it sees only what no route has answered.
 */
import { Hono } from 'hono';
import type { Shop } from '@/sandbox/shop/types';
import { checkClient } from './access';
import { catalogueRoutes } from './catalogueRoutes';
import { Fault } from './Fault';
import { addressBookRoutes } from './routes/addressBookRoutes';
import { basketRoutes } from './routes/basketRoutes';
import { checkoutRoutes } from './routes/checkoutRoutes';
import { customerRoutes } from './routes/customerRoutes';
import { orderRoutes } from './routes/orderRoutes';
import { productListRoutes } from './routes/productListRoutes';
import { savedCardRoutes } from './routes/savedCardRoutes';
import { sessionRoutes } from './routes/sessionRoutes';

export const createShopApi = (shop: Shop) =>
  new Hono()
    .use(checkClient(shop))
    .route('/', sessionRoutes(shop))
    .route('/', customerRoutes(shop))
    .route('/customers/:customerId/addresses', addressBookRoutes(shop))
    .route('/customers/:customerId/payment_instruments', savedCardRoutes(shop))
    .route('/customers/:customerId/product_lists', productListRoutes(shop))
    .route('/', basketRoutes(shop))
    .route('/baskets/:basketId', checkoutRoutes(shop))
    .route('/', orderRoutes(shop))
    .route('/', catalogueRoutes(shop))
    .all('*', (c) => {
      // A request that fails the client check never gets here, so an unknown path without a client
      // id or token yields 400, not 404.
      throw new Fault(404, 'ResourcePathNotFoundException', `Nothing is at '${c.req.path}'.`);
    });
