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
  const [{ query, previousQuery }, setQueries] = useState<Record<'query' | 'previousQuery', ProductQuery>>(
    () => ({ query: normalizeInitQuery(initQuery), previousQuery: {} }),
  );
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
    async (wanted: ProductQuery, apply = false) => {
      const request = ++latestRequest.current;
      let listed = category;
      if (wanted.categoryId && wanted.categoryId !== listed?.id) {
        listed = await commerceDataSource.fetchCategory(wanted.categoryId, { levels: 3 });
        setCategory(listed);
      }
      const answer = await commerceDataSource.fetchProductIndexDetails(wanted, listed);

      if (apply && request === latestRequest.current) {
        detailedQuery.current = wanted;
        setQueries({ query: wanted, previousQuery: wanted });
      }
      if (wanted === detailedQuery.current) setDetails(answer);
      return answer;
    },
    [category],
  );

  const loadDetails = useCallback(() => {
    detailedQuery.current = query;
    updateProductIndexDetails(query).catch(() => setFailedQuery(query));
  }, [query, updateProductIndexDetails]);

  useEffect(() => {
    if (!isEqual(query, detailedQuery.current)) loadDetails();
  }, [query, loadDetails]);

  const changes = useMemo((): Pick<PIPContextValue, 'setQuery' | 'applyFilters' | 'resetFilters'> => {
    const setQuery: PIPContextValue['setQuery'] = (change) =>
      setQueries((held) => ({
        query: typeof change === 'function' ? change(held.query) : change,
        previousQuery: held.query,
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

  // A search ignores a link's short refinement ids, so the details are asked for again under the backend's own.
  const normalQuery = initQuery.refinements ? normalizeQuery(query, details) : query;
  if (!isEqual(normalQuery, query)) setQueries({ query: normalQuery, previousQuery });

  const detailsFailed = isEqual(failedQuery, query);

  const retryDetails = useCallback(() => {
    if (!detailsFailed) return;
    setFailedQuery(undefined);
    loadDetails();
  }, [detailsFailed, loadDetails]);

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
