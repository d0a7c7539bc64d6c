import type { NormalizedStore } from '@/commerce/records/store';
import type { AppState } from '@/state/types';
import { NO_ITEMS } from './noItems';

export const storesSelector = (state: AppState): NormalizedStore[] => state.bopis.data.value ?? NO_ITEMS;
export const filtersStoreSelector = (state: AppState) => state.bopis.filtersStore;
export const savedStoreSelector = (state: AppState) => state.bopis.savedStore.value;
export const preferredStoreSelector = (state: AppState) => state.bopis.preferredStore;
