import { skipToken, useQuery } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';

async function fetchStock(variantId: string, storeId: string): Promise<boolean> {
  const { c_bopis_storeInventory: inventory } = await commerceDataSource.getAvailableStoreProduct(
    variantId,
    storeId,
  );
  return Boolean(Number(inventory?.[0]?.ATS));
}

/** Whether the store has the variant; unknown until there is an answer for this very pair. */
export const useStoreStock = (variantId?: string, storeId?: string): boolean | undefined =>
  useQuery({
    queryKey: ['storeStock', variantId, storeId],
    queryFn: variantId && storeId ? () => fetchStock(variantId, storeId) : skipToken,
  }).data;
