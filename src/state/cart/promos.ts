import type { Dispatch } from 'redux';
import { findByCode } from '@/commerce/cart/coupons';
import { unlessMade } from '@/commerce/client/unlessMade';
import type { CartPromo, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

/**
 * Gives the promotion that the code stands for. Whatever the answer was, the basket tells whether it has the code: the shop
 * refuses one that was entered on another device before.
 */
export async function applyPromo(dispatch: Dispatch, typed: string): Promise<CartPromo | undefined> {
  // A pasted one often ends in a blank.
  const code = typed.trim();
  let failure: unknown;
  const apply = (basket: CommerceDataSource) =>
    basket.applyPromo(code).catch((error: unknown) => {
      failure = error;
      return basket.fetchCart().catch(() => {
        throw error;
      });
    });

  const about = [code.toLowerCase()];
  const { promos } = await changeBasket(dispatch, apply, { types: cartActions.promo, about });
  const promo = findByCode(promos, code);
  if (failure && !promo) throw failure;
  return promo;
}

export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  const isMade = ({ promos }: NormalizedCart) => !promos.some(({ id }) => id === couponItemId);
  await changeBasket(dispatch, (basket) => unlessMade(basket, basket.removePromo(couponItemId), isMade), {
    types: cartActions.promo,
    about: [couponItemId],
  });
}
