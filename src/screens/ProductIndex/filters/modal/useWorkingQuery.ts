import { useEffect, useEffectEvent, useState } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';
import { doNothing } from '@/foundation/utils/noop';
import type { FilterPick } from '@/screens/ProductIndex/provider/usePIPProvider';
import type { FilterAndSortProps } from './types';

/** The modal's copy of the listing's query. A pick shows at once, and is taken back if it cannot be applied. */
export function useWorkingQuery({
  productIndexQuery,
  productIndexDetails,
  pendingPick,
  updateProductIndexDetails,
}: FilterAndSortProps) {
  const [applied, setApplied] = useState({ query: productIndexQuery, details: productIndexDetails });
  const [pendingQuery, setPendingQuery] = useState(pendingPick?.query);

  async function follow({ query, answer }: FilterPick) {
    setPendingQuery(query);
    // The listing tells of a failure, as the modal may have gone.
    const details = await answer.catch(doNothing);
    if (details) setApplied({ query, details });
    setPendingQuery(undefined);
  }

  // A pick outlasts the modal in which it was made.
  const followPendingPick = useEffectEvent(() => {
    if (pendingPick) void follow(pendingPick);
  });
  useEffect(() => followPendingPick(), []);

  const applyQuery = (change: Pick<ProductQuery, 'refinements' | 'sortBy'>) => {
    // The loading layer stops touches, but not a keyboard or a screen reader.
    if (pendingQuery) return;
    const query = { ...applied.query, ...change, limit: undefined };
    void follow({ query, answer: updateProductIndexDetails(query) });
  };

  return {
    query: pendingQuery ?? applied.query,
    details: applied.details,
    loading: pendingQuery !== undefined,
    applyQuery,
  };
}
