import type { Dispatch } from 'redux';
import { unlessMade } from '@/commerce/client/unlessMade';
import type { CartPromo, NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

/** Gives the promotion that the code stands for. */
export async function applyPromo(dispatch: Dispatch, code: string): Promise<CartPromo | undefined> {
  // The shop forgives blanks around a code, as one that was pasted can have them.
  const wanted = code.trim().toLowerCase();
  const find = ({ promos }: NormalizedCart) => promos.find((promo) => promo.code.toLowerCase() === wanted);
  const isMade = (cart: NormalizedCart) => find(cart) !== undefined;
  const cart = await changeBasket(dispatch, (basket) => unlessMade(basket, basket.applyPromo(code), isMade), {
    types: cartActions.promo,
    about: [wanted],
  });
  return find(cart);
}

export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  const isMade = ({ promos }: NormalizedCart) => !promos.some(({ id }) => id === couponItemId);
  await changeBasket(dispatch, (basket) => unlessMade(basket, basket.removePromo(couponItemId), isMade), {
    types: cartActions.promo,
    about: [couponItemId],
  });
}
