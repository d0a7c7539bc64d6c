import { commerceDataSource } from '@/commerce/dataSource';
import { isOrderable } from '@/commerce/products/isOrderable';
import type { NormalizedProduct } from '@/commerce/records/product';

/** The product to keep with a new list item: the one at hand when it will do. Nothing when it is no longer sold. */
export async function getProductForAddToProductListApi(
  productId: string,
  known?: NormalizedProduct,
): Promise<NormalizedProduct | undefined> {
  if (known?.id === productId && isOrderable(known)) return known;
  const [product] = await commerceDataSource.fetchAvailableProducts([productId]);
  return product;
}
