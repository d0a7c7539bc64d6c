import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import { logError } from '@/foundation/errors/logError';
import { followRequest } from '@/foundation/utils/followRequest';

/** Loads the category of a page. After a failure there is none, and the loading is over. */
export function useCategory(categoryId: string) {
  const [outcome, setOutcome] = useState<{ category?: NormalizedCategory }>();

  useEffect(() => {
    const request = commerceDataSource.fetchCategory(categoryId).catch((error) => void logError(error));
    return followRequest(request, (category) => setOutcome({ category }));
  }, [categoryId]);

  return { category: outcome?.category, isLoading: outcome === undefined };
}
