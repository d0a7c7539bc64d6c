import { useState } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';
import { logError } from '@/foundation/errors/logError';
import type { FilterAndSortProps } from './types';

/** The modal's copy of the listing's query. A pick shows at once, and is taken back if it cannot be applied. */
export function useWorkingQuery({
  productIndexQuery,
  productIndexDetails,
  updateProductIndexDetails,
}: FilterAndSortProps) {
  const [applied, setApplied] = useState({ query: productIndexQuery, details: productIndexDetails });
  const [pendingQuery, setPendingQuery] = useState<ProductQuery>();

  const applyQuery = async (change: Pick<ProductQuery, 'refinements' | 'sortBy'>) => {
    // The loading layer stops touches, but not a keyboard or a screen reader.
    if (pendingQuery) return;
    const query = { ...applied.query, ...change, limit: undefined };
    setPendingQuery(query);
    try {
      setApplied({ query, details: await updateProductIndexDetails(query, true) });
    } catch (error) {
      logError(error);
    } finally {
      setPendingQuery(undefined);
    }
  };

  return {
    query: pendingQuery ?? applied.query,
    details: applied.details,
    loading: pendingQuery !== undefined,
    applyQuery,
  };
}
