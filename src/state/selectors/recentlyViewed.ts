/*
 * Hands out the recently viewed products together with their loading and error state.
 */
import type { AppState } from '@/state/types';

export const getRecentlyViewed = (state: AppState) => state.recentlyViewed.list;
