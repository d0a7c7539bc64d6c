import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { followRequest } from '@/foundation/utils/followRequest';

/** Whether the store has the variant; unknown until there is an answer for this very pair. */
export function useStoreStock(variantId?: string, storeId?: string): boolean | undefined {
  const [answer, setAnswer] = useState<{ variantId: string; storeId: string; isInStock: boolean }>();

  useEffect(() => {
    if (!variantId || !storeId) return;
    return followRequest(
      commerceDataSource.getAvailableStoreProduct(variantId, storeId),
      ({ c_bopis_storeInventory: inventory }) =>
        setAnswer({ variantId, storeId, isInStock: Boolean(Number(inventory?.[0]?.ATS)) }),
    );
  }, [variantId, storeId]);

  return answer?.variantId === variantId && answer?.storeId === storeId ? answer?.isInStock : undefined;
}
