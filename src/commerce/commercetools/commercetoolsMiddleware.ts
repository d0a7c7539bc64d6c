/*
 * Overwrites the stock facts of products and, if asked to finish carts, of cart lines.
 */
import type { CartItem } from '@/commerce/records/cart';
import type { Middleware } from './types';

const IN_STOCK = { orderable: true, stock: 100 };

/**
 * Variants of a line take the line's product id in place of their own.
 */
const inStock = (item: CartItem) => ({
  ...item,
  inventory: IN_STOCK,
  variants: item.variants?.map((variant) => ({ ...variant, id: item.productId, available: true })),
});

/** The platform's stock figures are not relied on: every product counts as available. */
export const commercetoolsMiddleware = (finishesCart: boolean) =>
  ({
    fetchProduct: (_raw, product) => ({
      ...product,
      available: true,
      inventory: IN_STOCK,
      stockLevel: IN_STOCK.stock,
    }),
    // A finished cart's subtotal is its total; otherwise the cart passes through untouched.
    fetchCart: (_raw, cart) =>
      finishesCart ? { ...cart, items: cart.items.map(inStock), subtotal: cart.total } : cart,
  }) satisfies Middleware;
