import { Hono } from 'hono';
import type { Shop } from '@/sandbox/shop/types';
import { approvalRoutes } from './approvalRoutes';
import { klarnaExpressRoutes } from './klarnaExpressRoutes';
import { signInRoutes } from './signInRoutes';

/** Stand-ins for the pages of the identity and payment providers. */
export const createProviders = (shop: Shop) =>
  new Hono()
    .route('/sign-in', signInRoutes(shop))
    .route('/klarna', klarnaExpressRoutes())
    .route('/', approvalRoutes(shop));
