import { env } from '@/framework/env/env';
import type { BrandObject } from './types';

/** Picks the running brand's entry. Every brand has one, so the compiler names what a new brand still lacks. */
export const getBrandObject = <T>(entries: BrandObject<T>): T => entries[env.app.name];
