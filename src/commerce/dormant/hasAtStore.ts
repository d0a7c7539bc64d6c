import type { NormalizedProduct } from '@/commerce/records/product';

/** Whether the product's first store has any. */
export const hasAtStore = ({
  c_bopis_storeInventory: stores,
}: Pick<NormalizedProduct, 'c_bopis_storeInventory'>): boolean => Number(stores?.[0]?.ATS) > 0;
