/*
 * Asks for a variant's stock in one store and gives the answer out only while both ids still
 * match.
 */
import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { logError } from '@/foundation/errors/logError';

/** Whether the store has the variant; unknown until there is an answer for this very pair. */
export function useStoreStock(variantId?: string, storeId?: string): boolean | undefined {
  // The ids are kept with the answer because the old one stays in state after a change, until the
  // next arrives.
  const [answer, setAnswer] = useState<{ variantId: string; storeId: string; isInStock: boolean }>();

  useEffect(() => {
    if (!variantId || !storeId) return;
    let isCurrent = true;
    commerceDataSource
      .getAvailableStoreProduct(variantId, storeId)
      .then(({ c_bopis_storeInventory: inventory }) => {
        // An `ATS` of 3 gives true; 0 gives false, and so does a missing inventory, through NaN.
        if (isCurrent) setAnswer({ variantId, storeId, isInStock: Boolean(Number(inventory?.[0]?.ATS)) });
      }, logError);
    // Drops a late reply for an earlier pair, which could otherwise overwrite the newer answer.
    return () => {
      isCurrent = false;
    };
  }, [variantId, storeId]);

  return answer?.variantId === variantId && answer?.storeId === storeId ? answer?.isInStock : undefined;
}
