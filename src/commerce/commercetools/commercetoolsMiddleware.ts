import type { Middleware } from './types';

export const IN_STOCK = { orderable: true, stock: 100 };

/** The platform's stock figures are not relied on: every product counts as available. */
export const commercetoolsMiddleware: Middleware = {
  fetchProduct: (_raw, product) => ({
    ...product,
    available: true,
    inventory: IN_STOCK,
    stockLevel: IN_STOCK.stock,
  }),
};
