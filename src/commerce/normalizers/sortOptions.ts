/*
 * Turns sorting options into records, skipping those without an id or label; anything but an array
 * gives none.
 */
import type { SortingOption } from '@/commerce/records/listing';
import type { SortingOptionDocument } from '@/commerce/wire/search';

export function sortOptions(documents?: SortingOptionDocument[]): SortingOption[] {
  if (!Array.isArray(documents)) return [];
  return documents.flatMap(({ id, label }) => (id && label ? [{ id, title: label }] : []));
}
