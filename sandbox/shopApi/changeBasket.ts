import type { Context } from 'hono';
import type { Basket, Shop } from '@/sandbox/shop/types';
import { requireBasket } from './access';
import { basketDocument } from './documents/basketDocument';
import { originOf } from './requests';

const draftOf = (basket: Basket): Basket => ({
  ...basket,
  changedAt: new Date(),
  lines: basket.lines.map((line) => ({ ...line })),
  coupons: [...basket.coupons],
  payments: basket.payments.map((payment) => ({ ...payment })),
});

/** Runs a change on a draft of the path's basket, so that a fault leaves the basket as it was. */
export function changeBasket(shop: Shop, c: Context, change: (basket: Basket) => void) {
  const draft = draftOf(requireBasket(shop, c));
  change(draft);
  shop.baskets.set(draft.id, draft);
  return c.json(basketDocument(shop, draft, originOf(c)));
}
