/*
 * Compares the environment's app name with the second brand's at each call.
 */
import { Brands } from '@/foundation/brand/types';
import { env } from '@/framework/env/env';

export const isTamsel = (): boolean => env.app.name === Brands.TAMSEL;
