/*
 * Creates a listing once, reads its query and details through `useListing`, loads the matching
 * category and shares it all through context. A change made through the context goes to the
 * listing, whose new query comes back here and is passed down in a new value. The "view all"
 * monitoring action is kept beside them in state.
 */
import { useQuery } from '@tanstack/react-query';
import { memo, type ReactNode, useMemo, useState } from 'react';
import { isCategoryData } from '@/commerce/categories/isCategoryData';
import type { ProductQuery } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { createListing, useListing } from './listing';
import { categoryQuery } from './listingQueries';
import { PIPContext } from './usePIPProvider';

/** Route data is untyped; the monitoring SDK's actions are known by their class. */
function isDynatraceActionType(value: unknown): value is DynatraceAction {
  if (typeof value !== 'object' || value === null) return false;
  // Looks at the prototype, where a class puts its methods. A plain object with its own
  // `enterAction` is refused, and the `{}` covers objects without a prototype.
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
  // Made on the first render only; a later `initQuery` does not change the listing.
  const [listing] = useState(() => createListing(initQuery));
  const { query, previousQuery, details, read } = useListing(listing);
  const { data: category } = useQuery({
    ...categoryQuery(query.categoryId ?? ''),
    enabled: Boolean(query.categoryId),
    initialData:
      isCategoryData(categoryDetails) && categoryDetails.id === query.categoryId
        ? categoryDetails
        : undefined,
  });
  const [viewAllDynatraceAction, setViewAllDynatraceAction] = useState(
    isDynatraceActionType(initViewAllDynatraceAction) ? initViewAllDynatraceAction : undefined,
  );
  // The details request loads the category first, so its error and its retry cover both.
  const { isError: detailsFailed, refetch: retryDetails } = read;

  // Without the memo, each render of the provider would give every consumer a new value.
  const value = useMemo(
    () => ({
      ...listing,
      listing,
      query,
      previousQuery,
      category,
      details,
      detailsFailed,
      retryDetails,
      viewAllDynatraceAction,
      setViewAllDynatraceAction,
    }),
    [listing, query, previousQuery, category, details, detailsFailed, retryDetails, viewAllDynatraceAction],
  );

  return <PIPContext value={value}>{children}</PIPContext>;
});
