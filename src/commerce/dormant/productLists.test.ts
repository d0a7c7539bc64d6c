/*
 * Checks how product ids are collected from lists, and which items survive when products are
 * missing.
 */
import type { ProductList } from '@/commerce/records/productList';
import { aProduct } from '@/testing/records';
import { getNormalizedAvailableProductLists, getProductListsIds } from './productLists';

const listOf = (...ids: string[]) => ({ items: ids.map((productId) => ({ productId })) }) as ProductList;

it('names the products of several lists, or of one', () => {
  // The empty id is filtered out and the empty list adds nothing, but the repeated A stays.
  expect(getProductListsIds([listOf('A', ''), listOf(), listOf('B', 'A')])).toEqual(['A', 'B', 'A']);
  expect(getProductListsIds(listOf('A'))).toEqual(['A']);
});

it.each([
  ['all products', undefined, ['A']],
  ['some products', ['A', 'B'], ['A', 'C']],
])('drops what a read of %s has not found', (_what, onlyIds, left) => {
  // Only A is found. In the second case C was not asked for, so it stays without a product.
  const lists = getNormalizedAvailableProductLists(listOf('A', 'B', 'C'), [aProduct({ id: 'A' })], onlyIds);
  expect(getProductListsIds(lists)).toEqual(left);
  expect(lists[0]?.items[0]?.product?.id).toBe('A');
});
