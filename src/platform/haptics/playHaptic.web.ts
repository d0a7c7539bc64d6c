/*
 * Accepts the same call in a browser and does nothing.
 */
import type { HapticKind } from './types';

export function playHaptic(_kind: HapticKind): void {}
