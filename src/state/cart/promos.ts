import type { Dispatch } from 'redux';
import { unlessMade } from '@/commerce/client/unlessMade';
import type { NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

export async function applyPromo(dispatch: Dispatch, code: string): Promise<void> {
  const isMade = ({ promos }: NormalizedCart) =>
    promos.some((promo) => promo.code.toLowerCase() === code.toLowerCase());
  await changeBasket(dispatch, (basket) => unlessMade(basket, basket.applyPromo(code), isMade), {
    types: cartActions.promo,
    about: [code.trim().toLowerCase()],
  });
}

export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  const isMade = ({ promos }: NormalizedCart) => !promos.some(({ id }) => id === couponItemId);
  await changeBasket(dispatch, (basket) => unlessMade(basket, basket.removePromo(couponItemId), isMade), {
    types: cartActions.promo,
    about: [couponItemId],
  });
}
