/*
 * Loads the root categories through React Query, fetching via the store's dispatch inside a
 * Dynatrace action. Callers share one cache entry under a fixed key.
 */
import { useQuery } from '@tanstack/react-query';
import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { fetchCategory } from '@/state/category/fetchCategory';
import { useAppDispatch } from '@/state/hooks';

/** The top level of the catalogue, which the shop is never without. */
export function useRootCategories() {
  const dispatch = useAppDispatch();

  return useQuery({
    queryKey: ['rootCategories'],
    async queryFn() {
      const action = Dynatrace.enterAutoAction('Shop');
      try {
        const { categories } = await fetchCategory(dispatch, defaultRootCategory);
        // An empty list is turned into a query error, so data never holds zero categories.
        if (categories.length === 0) throw new Error('ERROR FETCHING ROOT CATEGORIES');
        return categories;
      } finally {
        // Runs on success, failure and the empty-list throw alike, so the action is left each
        // time.
        action.leaveAction();
      }
    },
  });
}
