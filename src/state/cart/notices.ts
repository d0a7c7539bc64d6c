import type { Dispatch } from 'redux';
import { valueAction } from '@/state/async/valueAction';
import { cartActions } from './cartActions';

/** Sets the errors under the given names. Those under other names stay. */
export const setCartErrorMessage = valueAction(cartActions.setError);

/** Names the text that the shopper is typing; without one, they have left it. */
export const editText = valueAction(cartActions.editText);

/** From here on, only what another device changes is news to the shopper. */
export function noteBagIsSeen(dispatch: Dispatch): void {
  dispatch({ type: cartActions.seen });
}

/** Has the bag's lines checked again. */
export function forgetCheck(dispatch: Dispatch): void {
  dispatch({ type: cartActions.forgetCheck });
}
