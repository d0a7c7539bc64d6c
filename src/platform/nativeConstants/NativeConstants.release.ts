/*
 * Leaves both constants unset, so `ShowDevMenu` is not the text "true".
 */
import type { BuildConstants } from './types';

export const NativeConstants: BuildConstants = {};
