import type { Dispatch } from 'redux';
import { valueAction } from '@/state/async/valueAction';
import { cartActions } from './cartActions';

/** Replaces the removed lines that the bag has yet to show. An empty list hides the banner. */
export const showRemovedItem = valueAction(cartActions.showRemovedItem);

/** Sets the errors under the given names. Those under other names stay. */
export const setCartErrorMessage = valueAction(cartActions.setError);

/** Names the text that the shopper is typing; without one, they have left it. */
export const editText = valueAction(cartActions.editText);

export const addNonTamselItems = valueAction(cartActions.addNonTamselItems);

export function removeNonTamselItems(dispatch: Dispatch): void {
  dispatch({ type: cartActions.removeNonTamselItems });
}
