import { createContext, type SetStateAction, useContext } from 'react';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

/** A change of the filters, whose details are on their way. */
export interface FilterPick {
  query: ProductQuery;
  answer: Promise<FiltersAvailability>;
}

export interface ListingChanges {
  applyFilters(refinements: SelectedRefinements): void;
  resetFilters(): void;
  setQuery(change: SetStateAction<ProductQuery>): void;
  /**
   * Loads a query's details. The query becomes the listing's once they have come, unless the shopper has moved on.
   * A failure is told.
   */
  updateProductIndexDetails(query: ProductQuery): Promise<FiltersAvailability>;
}

export interface PIPContextValue extends ListingChanges {
  query: ProductQuery;
  /** The query before the last change. A change made in the filter modal leaves no earlier query. */
  previousQuery: ProductQuery;
  category?: NormalizedCategory;
  details?: FiltersAvailability;
  /** The category or the details of the current query could not be loaded. */
  detailsFailed: boolean;
  /** Asks again for what could not be loaded of the two. */
  retryDetails(): Promise<{ data?: FiltersAvailability; error: unknown }>;
  /** Until it is answered, `details` are those of the query before. */
  getPendingPick(): FilterPick | undefined;
  viewAllDynatraceAction?: DynatraceAction;
  setViewAllDynatraceAction(action: DynatraceAction | undefined): void;
}

export const PIPContext = createContext<PIPContextValue | undefined>(undefined);

export function usePIPProvider(): PIPContextValue {
  const context = useContext(PIPContext);
  if (!context) throw new Error("'usePIPProvider' must be a child of <PIPProvider />");
  return context;
}
