import { useQuery, useQueryClient } from '@tanstack/react-query';
import isEqual from 'lodash/isEqual';
import { memo, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { isCategoryData } from '@/commerce/categories/isCategoryData';
import type { ProductQuery } from '@/commerce/records/listing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useKept } from '@/foundation/hooks/useKept';
import { doNothing } from '@/foundation/utils/noop';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { categoryQuery, detailsQuery } from './listingQueries';
import { normalizeInitQuery, normalizeQuery, removeEmptyRefinementValues } from './queryNormalizers';
import { type FilterPick, type ListingChanges, PIPContext, type PIPContextValue } from './usePIPProvider';

/** The details of a pick are held this long for the listing to take them, which it does when it is next drawn. */
const HAND_OVER_MS = 10_000;

/** Route data is untyped; the monitoring SDK's actions are known by their class. */
function isDynatraceActionType(value: unknown): value is DynatraceAction {
  if (typeof value !== 'object' || value === null) return false;
  return Object.hasOwn(Object.getPrototypeOf(value) ?? {}, 'enterAction');
}

interface PIPProviderProps {
  children: ReactNode;
  initQuery: ProductQuery;
  initViewAllDynatraceAction?: unknown;
  /** Saves loading the category, when it is the query's. */
  categoryDetails?: unknown;
}

/** Owns a listing's query, and the category and refinement details that go with it. */
export const PIPProvider = memo(function PIPProvider({
  children,
  initQuery,
  initViewAllDynatraceAction,
  categoryDetails,
}: PIPProviderProps) {
  const [{ query, previousQuery }, setQueries] = useState<Record<'query' | 'previousQuery', ProductQuery>>(
    () => ({ query: normalizeInitQuery(initQuery), previousQuery: {} }),
  );
  const client = useQueryClient();
  const { data: category } = useQuery({
    ...categoryQuery(query.categoryId ?? ''),
    enabled: Boolean(query.categoryId),
    initialData:
      isCategoryData(categoryDetails) && categoryDetails.id === query.categoryId
        ? categoryDetails
        : undefined,
  });
  const read = useQuery(detailsQuery(client, query));
  // Those of the last query stay until the next have come.
  const details = useKept(read.data);
  const [viewAllDynatraceAction, setViewAllDynatraceAction] = useState(
    isDynatraceActionType(initViewAllDynatraceAction) ? initViewAllDynatraceAction : undefined,
  );
  const pendingPick = useRef<FilterPick>(undefined);

  const changes = useMemo((): ListingChanges => {
    const setQuery: PIPContextValue['setQuery'] = (change) => {
      pendingPick.current = undefined;
      setQueries((held) => ({
        query: typeof change === 'function' ? change(held.query) : change,
        previousQuery: held.query,
      }));
    };
    return {
      setQuery,
      updateProductIndexDetails(wanted) {
        const answer = client.fetchQuery({ ...detailsQuery(client, wanted), gcTime: HAND_OVER_MS });
        const pick = { query: wanted, answer };
        pendingPick.current = pick;
        const unlessOvertaken = (end: (outcome: unknown) => void) => (outcome: unknown) => {
          if (pendingPick.current !== pick) return;
          pendingPick.current = undefined;
          end(outcome);
        };
        const apply = () => setQueries({ query: wanted, previousQuery: wanted });
        answer.then(unlessOvertaken(apply), unlessOvertaken(reportFailure));
        return answer;
      },
      applyFilters: (refinements) =>
        setQuery((query) => ({
          ...query,
          refinements: removeEmptyRefinementValues(refinements),
          limit: undefined,
        })),
      resetFilters: () =>
        setQuery((query) => ({ ...query, refinements: undefined, sortBy: undefined, limit: undefined })),
    };
  }, [client]);

  // A search ignores a link's short refinement ids, so the details are asked for again under the backend's own.
  const normalQuery = initQuery.refinements ? normalizeQuery(query, details) : query;
  if (!isEqual(normalQuery, query)) setQueries({ query: normalQuery, previousQuery });

  const areDetailsKnown = read.data !== undefined;
  const getPendingPick = useCallback(() => {
    if (pendingPick.current || areDetailsKnown) return pendingPick.current;
    const answer = client.fetchQuery(detailsQuery(client, query));
    // `detailsFailed` tells of it.
    answer.catch(doNothing);
    return { query, answer };
  }, [client, query, areDetailsKnown]);

  const value = useMemo(
    () => ({
      ...changes,
      query,
      previousQuery,
      category,
      details,
      detailsFailed: read.isError,
      retryDetails: read.refetch,
      getPendingPick,
      viewAllDynatraceAction,
      setViewAllDynatraceAction,
    }),
    [
      changes,
      query,
      previousQuery,
      category,
      details,
      read.isError,
      read.refetch,
      getPendingPick,
      viewAllDynatraceAction,
    ],
  );

  return <PIPContext value={value}>{children}</PIPContext>;
});
