import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList } from '@/commerce/records/productList';

export const getProductListsIds = (lists: ProductList | ProductList[]): string[] =>
  [lists]
    .flat()
    .flatMap(({ items }) => items.map(({ productId }) => productId))
    .filter(Boolean);

/**
 * Gives each item its product, and drops the items whose product is not among those given.
 * With `onlyIds`, the items of other products stay as they are.
 */
export const getNormalizedAvailableProductLists = (
  lists: ProductList | ProductList[],
  products: NormalizedProduct[],
  onlyIds: string[] = [],
): ProductList[] =>
  [lists].flat().map((list) => ({
    ...list,
    items: list.items.flatMap((item) => {
      if (onlyIds.length > 0 && item.productId && !onlyIds.includes(item.productId)) return [item];
      const product = products.find(({ id }) => id === item.productId);
      return product ? [{ ...item, product }] : [];
    }),
  }));
