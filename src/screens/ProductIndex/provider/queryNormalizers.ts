import { mapKeys } from 'es-toolkit/object/mapKeys';
import type { FiltersAvailability, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';

/** A link brings its page size as text. */
export function normalizeInitQuery(query: ProductQuery): ProductQuery {
  const limit = Number(query.limit);
  return query.limit && !Number.isNaN(limit) ? { ...query, limit } : { ...query };
}

/** The backend's id for a refinement that a link names by a part of it, such as "basecolors". */
export function findRefinementId(shortId: string, refinements: FiltersAvailability['refinements']): string {
  const ids = refinements.map(({ id }) => id);
  return ids.includes(shortId) ? shortId : (ids.find((id) => id.includes(shortId)) ?? shortId);
}

/** Whether a link may have shortened a refinement's id. A search ignores such an id, and lists the whole category. */
export const mayHaveShortIds = ({ refinements = {} }: ProductQuery): boolean =>
  Object.keys(refinements).some((id) => !/^c_|^price$|(brand|style)$/.test(id));

export function normalizeQuery(query: ProductQuery, details?: FiltersAvailability): ProductQuery {
  if (!details?.refinements.length || !query.refinements) return query;
  // The plain and the "c_" form of these two are different refinements.
  const toId = (key: string) =>
    /(brand|style)$/.test(key) ? key : findRefinementId(key, details.refinements);
  return { ...query, refinements: mapKeys(query.refinements, (_, key) => toId(key)) };
}

export const removeEmptyRefinementValues = (refinements: SelectedRefinements): SelectedRefinements =>
  Object.fromEntries(Object.entries(refinements).filter(([, values]) => values.length > 0));
