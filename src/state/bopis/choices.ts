import type { Dispatch } from 'redux';
import type { NormalizedStore } from '@/commerce/records/store';
import { valueAction } from '@/state/async/valueAction';
import { bopisActions } from './bopisActions';

let choices = 0;

/** Gives a test of whether another store has been chosen, or has begun to be read, since. */
export function watchStoreChoice(): () => boolean {
  choices += 1;
  const before = choices;
  return () => choices !== before;
}

/** Sets the store chosen for pick-up. */
export function getPreferredStore(dispatch: Dispatch, value: NormalizedStore | undefined): void {
  choices += 1;
  dispatch({ type: bopisActions.getPreferredStore, value });
}

export const setStoreFilters = valueAction(bopisActions.setFiltersStore);
