import { createContext, useContext } from 'react';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductQuery } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { Listing } from './listing';

export interface PIPContextValue extends Pick<Listing, 'applyFilters' | 'resetFilters' | 'setQuery'> {
  /** For the filter modal, which lies outside the screen. */
  listing: Listing;
  query: ProductQuery;
  /** The query before the last change. A change made in the filter modal leaves no earlier query. */
  previousQuery: ProductQuery;
  category?: NormalizedCategory;
  details?: FiltersAvailability;
  /** The category or the details of the current query could not be loaded. */
  detailsFailed: boolean;
  /** Asks again for what could not be loaded of the two. */
  retryDetails(): Promise<{ data?: FiltersAvailability; error: unknown }>;
  viewAllDynatraceAction?: DynatraceAction;
  setViewAllDynatraceAction(action: DynatraceAction | undefined): void;
}

export const PIPContext = createContext<PIPContextValue | undefined>(undefined);

export function usePIPProvider(): PIPContextValue {
  const context = useContext(PIPContext);
  if (!context) throw new Error("'usePIPProvider' must be a child of <PIPProvider />");
  return context;
}
