import type { Dispatch } from 'redux';
import { cartActions } from './cartActions';

/** From here on, only what another device changes is news to the shopper. */
export function noteBagIsSeen(dispatch: Dispatch): void {
  dispatch({ type: cartActions.seen });
}
