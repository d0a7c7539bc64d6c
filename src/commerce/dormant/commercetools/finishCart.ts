/*
 * Extends the catalogue's middleware with a cart step that marks lines and their variants as in
 * stock and takes the cart's total as its subtotal.
 */
import { commercetoolsMiddleware, IN_STOCK } from '@/commerce/commercetools/commercetoolsMiddleware';
import type { Middleware } from '@/commerce/commercetools/types';
import type { CartItem } from '@/commerce/records/cart';

/**
 * Each variant gets the line's productId as its id.
 */
const inStock = (item: CartItem) => ({
  ...item,
  inventory: IN_STOCK,
  variants: item.variants?.map((variant) => ({ ...variant, id: item.productId, available: true })),
});

/** For a shop whose carts, too, count every product as available. */
export const finishCart: Middleware = {
  ...commercetoolsMiddleware,
  fetchCart: (_raw, cart) => ({ ...cart, items: cart.items.map(inStock), subtotal: cart.total }),
};
