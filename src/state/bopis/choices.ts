import type { Dispatch } from 'redux';
import { valueAction } from '@/state/async/valueAction';
import { bopisActions } from './bopisActions';

/** Sets the store chosen for pick-up. */
export const getPreferredStore = valueAction(bopisActions.getPreferredStore);

export const setStoreFilters = valueAction(bopisActions.setFiltersStore);

/** Names the store at which the next line added to the bag is picked up. */
export const setAddToCartAsBopis = valueAction(bopisActions.setAddAsBopis);

export const clearAddToCartAsBopis = (dispatch: Dispatch) => setAddToCartAsBopis(dispatch, undefined);
