import { useCallback, useEffect, useRef, useState } from 'react';
import type { CategoryRecord } from '@/commerce/records/category';
import { logError } from '@/foundation/errors/logError';
import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { fetchCategory } from '@/state/category/fetchCategory';
import { useAppDispatch } from '@/state/hooks';

/** The top level of the catalogue, loaded at once and again on demand. */
export function useRootCategories() {
  const dispatch = useAppDispatch();
  const [rootCategories, setRootCategories] = useState<CategoryRecord[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const isLoading = useRef(false);

  const loadRootCategories = useCallback(async () => {
    if (isLoading.current) return;
    isLoading.current = true;
    setIsRefreshing(true);
    const action = Dynatrace.enterAutoAction('Shop');
    try {
      const { categories } = await fetchCategory(dispatch, defaultRootCategory);
      if (categories.length === 0) throw new Error('ERROR FETCHING ROOT CATEGORIES');
      setRootCategories(categories);
      setHasFailed(false);
    } catch (error) {
      setHasFailed(true);
      logError(error);
    } finally {
      isLoading.current = false;
      setIsRefreshing(false);
      action.leaveAction();
    }
  }, [dispatch]);

  useEffect(() => {
    void loadRootCategories();
  }, [loadRootCategories]);

  return { rootCategories, isRefreshing, hasFailed, loadRootCategories };
}
