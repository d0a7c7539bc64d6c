/*
 * Hands out the `plp` part of the discover state unchanged.
 */
import type { AppState } from '@/state/types';

export const getPlpStories = (state: AppState) => state.discover.plp;
