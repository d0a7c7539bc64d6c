import { env } from '@/framework/env/env';
import type { BrandObject } from './types';

/** Picks the running brand's entry. One brand never falls back to the other's. */
export function getBrandObject<Main, Tamsel = Main>(entries: {
  vevozadurodu: Main;
  tamsel: Tamsel;
}): Main | Tamsel;
export function getBrandObject<T>(entries: Partial<BrandObject<T>>): T | undefined;
export function getBrandObject<T>(entries: Partial<BrandObject<T>>): T | undefined {
  return entries[env.app.name];
}
