/*
 * Puts a check of the client's id and secret in front of the search routes.
 */
import { Hono } from 'hono';
import { settings } from '@/sandbox/settings';
import type { Shop } from '@/sandbox/shop/types';
import { searchRoutes } from './searchRoutes';
import { suggestionsFor } from './suggestionDocument';

export const createSearchProxy = ({ stock }: Shop) =>
  new Hono()
    .use(async (c, next) => {
      // Both headers must match; otherwise the answer is 401 and the search routes don't run.
      const known =
        c.req.header('client_id') === settings.searchProxyClientId &&
        c.req.header('client_secret') === settings.searchProxyClientSecret;
      return known ? next() : c.json({ error: 'Invalid Client' }, 401);
    })
    .route('/', searchRoutes(stock, 'color_groups_api', suggestionsFor));
