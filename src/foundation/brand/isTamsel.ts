/*
 * Tells whether the running app is the tamsel brand's.
 */
import { env } from '@/framework/env/env';
import { Brands } from './types';

export const isTamsel = (): boolean => env.app.name === Brands.TAMSEL;
