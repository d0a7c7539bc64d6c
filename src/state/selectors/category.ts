/*
 * Looks up how one category's load went by its id, undefined before there is an entry.
 */
import type { AppState } from '@/state/types';

export const getCategoryResult = (state: AppState, id: string) => state.category.data[id];
