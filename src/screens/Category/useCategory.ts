import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import { logError } from '@/foundation/errors/logError';

/** Loads the category of a page. After a failure there is none, and the loading is over. */
export function useCategory(categoryId: string) {
  const [outcome, setOutcome] = useState<{ category?: NormalizedCategory }>();

  useEffect(() => {
    let isCurrent = true;
    commerceDataSource.fetchCategory(categoryId).then(
      (category) => isCurrent && setOutcome({ category }),
      (error: unknown) => {
        logError(error);
        if (isCurrent) setOutcome({});
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [categoryId]);

  return { category: outcome?.category, isLoading: outcome === undefined };
}
