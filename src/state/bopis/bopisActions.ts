/*
 * Names the actions that carry pick-up stores into the state: the loads pass through start, done
 * and fail, while a choice or a filter arrives as one value.
 */
import type { NormalizedStore } from '@/commerce/records/store';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';
import type { FindStoreFields } from '@/state/types';

const types = actionTypeGenerator('BOPIS');

export const bopisActions = {
  findStore: types.async<NormalizedStore[] | undefined>('FIND_STORE'),
  getSavedStore: types.async<NormalizedStore>('SAVED_STORE'),
  setFiltersStore: types.value<FindStoreFields>('FILTERS_STORE'),
  getPreferredStore: types.value<NormalizedStore | undefined>('PREFERRED_STORE'),
};
