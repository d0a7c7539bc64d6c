import { createContext, type SetStateAction, useContext } from 'react';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

export interface PIPContextValue {
  query: ProductQuery;
  /** The query before the last change. A change made in the filter modal leaves no earlier query. */
  previousQuery: ProductQuery;
  category?: NormalizedCategory;
  details?: FiltersAvailability;
  /** The category or the details of the current query could not be loaded. */
  detailsFailed: boolean;
  /** Asks again for the category and the details, if they could not be loaded. */
  retryDetails(): void;
  applyFilters(refinements: SelectedRefinements): void;
  resetFilters(): void;
  setQuery(change: SetStateAction<ProductQuery>): void;
  /** Loads a query's details. With `apply`, the query becomes the listing's once they have come. */
  updateProductIndexDetails(query: ProductQuery, apply?: boolean): Promise<FiltersAvailability>;
  viewAllDynatraceAction?: DynatraceAction;
  setViewAllDynatraceAction(action: DynatraceAction | undefined): void;
}

export const PIPContext = createContext<PIPContextValue | undefined>(undefined);

export function usePIPProvider(): PIPContextValue {
  const context = useContext(PIPContext);
  if (!context) throw new Error("'usePIPProvider' must be a child of <PIPProvider />");
  return context;
}
