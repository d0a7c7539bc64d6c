import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList } from '@/commerce/records/productList';

export function getProductListsIds(lists: ProductList | ProductList[]): string[] {
  return [lists]
    .flat()
    .flatMap(({ items }) => items.map(({ productId }) => productId))
    .filter(Boolean);
}

/**
 * Gives each item its product, and drops the items whose product is not among those given.
 * With `onlyIds`, the items of other products stay as they are.
 */
export const withProducts = (
  list: ProductList,
  products: NormalizedProduct[],
  onlyIds?: string[],
): ProductList => ({
  ...list,
  items: list.items.flatMap((item) => {
    if (onlyIds && item.productId && !onlyIds.includes(item.productId)) return [item];
    const product = products.find(({ id }) => id === item.productId);
    return product ? [{ ...item, product }] : [];
  }),
});
