import isEqual from 'lodash/isEqual';
import { memo, type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { isCategoryData } from '@/commerce/categories/isCategoryData';
import { commerceDataSource } from '@/commerce/dataSource';
import type { FiltersAvailability, ProductQuery } from '@/commerce/records/listing';
import { isDynatraceActionType } from './isDynatraceActionType';
import { normalizeInitQuery, normalizeQuery, removeEmptyRefinementValues } from './queryNormalizers';
import { PIPContext, type PIPContextValue } from './usePIPProvider';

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
  const [{ heldQuery, previousQuery }, setQueries] = useState<
    Record<'heldQuery' | 'previousQuery', ProductQuery>
  >(() => ({ heldQuery: normalizeInitQuery(initQuery), previousQuery: {} }));
  const [category, setCategory] = useState(
    isCategoryData(categoryDetails) && categoryDetails.id === initQuery.categoryId
      ? categoryDetails
      : undefined,
  );
  const [details, setDetails] = useState<FiltersAvailability>();
  const [failedQuery, setFailedQuery] = useState<ProductQuery>();
  const [viewAllDynatraceAction, setViewAllDynatraceAction] = useState(
    isDynatraceActionType(initViewAllDynatraceAction) ? initViewAllDynatraceAction : undefined,
  );
  /** The query whose details the listing shows or is waiting for. */
  const detailedQuery = useRef<ProductQuery>(undefined);
  const latestRequest = useRef(0);

  const updateProductIndexDetails = useCallback(
    async (query: ProductQuery, apply = false) => {
      const request = ++latestRequest.current;
      let listed = category;
      if (query.categoryId && query.categoryId !== listed?.id) {
        listed = await commerceDataSource.fetchCategory(query.categoryId, { levels: 3 });
        setCategory(listed);
      }
      const answer = await commerceDataSource.fetchProductIndexDetails(query, listed);

      if (apply && request === latestRequest.current) {
        detailedQuery.current = query;
        setQueries({ heldQuery: query, previousQuery: query });
      }
      if (query === detailedQuery.current) setDetails(answer);
      return answer;
    },
    [category],
  );

  useEffect(() => {
    if (isEqual(heldQuery, detailedQuery.current)) return;
    detailedQuery.current = heldQuery;
    updateProductIndexDetails(heldQuery).catch(() => setFailedQuery(heldQuery));
  }, [heldQuery, updateProductIndexDetails]);

  const changes = useMemo((): Pick<PIPContextValue, 'setQuery' | 'applyFilters' | 'resetFilters'> => {
    const setQuery: PIPContextValue['setQuery'] = (change) =>
      setQueries((held) => ({
        heldQuery: typeof change === 'function' ? change(held.heldQuery) : change,
        previousQuery: held.heldQuery,
      }));
    return {
      setQuery,
      applyFilters: (refinements) =>
        setQuery((query) => ({
          ...query,
          refinements: removeEmptyRefinementValues(refinements),
          limit: undefined,
        })),
      resetFilters: () =>
        setQuery((query) => ({ ...query, refinements: undefined, sortBy: undefined, limit: undefined })),
    };
  }, []);

  const hasRouteRefinements = Boolean(initQuery.refinements);
  const query = useMemo(
    () => (hasRouteRefinements ? normalizeQuery(heldQuery, details) : heldQuery),
    [hasRouteRefinements, heldQuery, details],
  );
  // A search ignores a link's short ids, so the details are asked for again under the backend's own.
  if (!isEqual(query, heldQuery)) setQueries({ heldQuery: query, previousQuery });
  const detailsFailed = isEqual(failedQuery, heldQuery);

  const retryDetails = useCallback(() => {
    if (!detailsFailed) return;
    setFailedQuery(undefined);
    detailedQuery.current = heldQuery;
    updateProductIndexDetails(heldQuery).catch(() => setFailedQuery(heldQuery));
  }, [detailsFailed, heldQuery, updateProductIndexDetails]);

  const value = useMemo(
    () => ({
      ...changes,
      query,
      previousQuery,
      category,
      details,
      detailsFailed,
      retryDetails,
      updateProductIndexDetails,
      viewAllDynatraceAction,
      setViewAllDynatraceAction,
    }),
    [
      changes,
      query,
      previousQuery,
      category,
      details,
      detailsFailed,
      retryDetails,
      updateProductIndexDetails,
      viewAllDynatraceAction,
    ],
  );

  return <PIPContext value={value}>{children}</PIPContext>;
});
