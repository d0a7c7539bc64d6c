import { Hono } from 'hono';
import { categoryRoutes } from '@/sandbox/categories/categoryRoutes';
import { contentRoutes } from '@/sandbox/content/contentRoutes';
import { productRoutes } from '@/sandbox/products/productRoutes';
import { searchRoutes } from '@/sandbox/search/searchRoutes';
import { suggestionDocument } from '@/sandbox/search/suggestionDocument';
import type { Shop } from '@/sandbox/shop/types';
import { storeRoutes } from '@/sandbox/stores/storeRoutes';

/** The part of the shop API that anyone may read. */
export const catalogueRoutes = ({ stock }: Shop) =>
  new Hono()
    .route('/', productRoutes(stock))
    .route('/', searchRoutes(stock, 'c_basecolors', suggestionDocument))
    .route('/', categoryRoutes())
    .route('/', contentRoutes())
    .route('/', storeRoutes());
