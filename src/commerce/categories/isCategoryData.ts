import type { NormalizedCategory } from '@/commerce/records/category';

/** Tells a category record from other route data. */
export function isCategoryData(value: unknown): value is NormalizedCategory {
  if (typeof value !== 'object' || value === null) return false;
  return Object.hasOwn(value, 'id') && Object.hasOwn(value, 'parentCategoryTree');
}
