import type { Dispatch } from 'redux';
import { valueAction } from '@/state/async/valueAction';
import { cartActions } from './cartActions';

/** Replaces the removed lines that the bag has yet to show. An empty list hides the banner. */
export const showRemovedItem = valueAction(cartActions.showRemovedItem);

/** Sets the errors of the given gift-message fields. Those of other fields stay. */
export const setCartErrorMessage = valueAction(cartActions.setError);

export const addNonTamselItems = valueAction(cartActions.addNonTamselItems);

export function removeNonTamselItems(dispatch: Dispatch): void {
  dispatch({ type: cartActions.removeNonTamselItems });
}
