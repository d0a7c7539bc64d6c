/*
 * Holds one shared empty value, which callers must not mutate.
 */
import type { NonTamselItems } from '@/commerce/records/cart';

export const emptyNonTamselItems: NonTamselItems = { productIDs: [], productImgURLs: {} };
