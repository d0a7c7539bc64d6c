/*
 * Writes the store search fields to the state, called with `dispatch` and the fields.
 */
import { valueAction } from '@/state/async/valueAction';
import { bopisActions } from '@/state/bopis/bopisActions';

export const setStoreFilters = valueAction(bopisActions.setFiltersStore);
