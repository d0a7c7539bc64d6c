import type { Dispatch } from 'redux';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

const OPTIONS = { types: cartActions.promo };

export async function applyPromo(dispatch: Dispatch, code: string): Promise<void> {
  await changeBasket(dispatch, (basket) => basket.applyPromo(code), OPTIONS);
}

export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  await changeBasket(dispatch, (basket) => basket.removePromo(couponItemId), OPTIONS);
}
