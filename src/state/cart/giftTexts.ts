import { valueAction } from '@/state/async/valueAction';
import { cartActions } from './cartActions';

/** Sets the errors under the given names. Those under other names stay. */
export const setCartErrorMessage = valueAction(cartActions.setError);

/** Names the text that the shopper is typing; without one, they have left it. */
export const editText = valueAction(cartActions.editText);
