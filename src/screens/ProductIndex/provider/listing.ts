import { useQuery, useQueryClient } from '@tanstack/react-query';
import { type SetStateAction, useMemo, useState, useSyncExternalStore } from 'react';
import type { FiltersAvailability, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import { createEmitter } from '@/platform/events/createEmitter';
import { detailsQuery } from './listingQueries';
import { normalizeInitQuery, normalizeQuery, removeEmptyRefinementValues } from './queryNormalizers';

/**
 * A listing's query, which every change is made to at once. It lies outside the tree, as the filter modal draws and
 * changes it too.
 */
export function createListing(initQuery: ProductQuery) {
  const changes = createEmitter();
  let queries: Record<'query' | 'previousQuery', ProductQuery> = {
    query: normalizeInitQuery(initQuery),
    previousQuery: {},
  };
  const hold = (next: typeof queries) => {
    queries = next;
    changes.emit();
  };
  const setQuery = (change: SetStateAction<ProductQuery>) => {
    const { query } = queries;
    hold({ query: typeof change === 'function' ? change(query) : change, previousQuery: query });
  };

  return {
    subscribe: changes.subscribe,
    getQueries: () => queries,
    /** A link may have shortened the ids of its refinements. */
    isFromLink: initQuery.refinements !== undefined,
    setQuery,
    applyFilters: (refinements: SelectedRefinements) =>
      setQuery((query) => ({
        ...query,
        refinements: removeEmptyRefinementValues(refinements),
        limit: undefined,
      })),
    resetFilters: () =>
      setQuery((query) => ({ ...query, refinements: undefined, sortBy: undefined, limit: undefined })),
    /** A change made in the filter modal. It leaves no earlier query. */
    updateProductIndexDetails(change: Pick<ProductQuery, 'refinements' | 'sortBy'>) {
      const query = { ...queries.query, ...change, limit: undefined };
      hold({ query, previousQuery: query });
    },
  };
}

export type Listing = ReturnType<typeof createListing>;

/** The listing's query with its filters, sorts and total. Those of the last query stay until the next have come. */
export function useListing(listing: Listing, known?: FiltersAvailability) {
  const client = useQueryClient();
  const queries = useSyncExternalStore(listing.subscribe, listing.getQueries);
  const [details, setDetails] = useState(known);
  // A search ignores a link's short refinement ids, so the details are asked for again under the backend's own.
  const query = useMemo(
    () => (listing.isFromLink ? normalizeQuery(queries.query, details) : queries.query),
    [listing, queries, details],
  );
  const read = useQuery(detailsQuery(client, query));
  if (read.data && read.data !== details) setDetails(read.data);
  return { query, previousQuery: queries.previousQuery, details, read };
}
