/*
 * Reads the cart, or null until one has loaded.
 */
import type { AppState } from '@/state/types';

export const getCart = (state: AppState) => state.cart.data.value ?? null;
