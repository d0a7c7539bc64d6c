import * as brand from '@/foundation/brand/isTamsel';
import { getRootCategoryPath, getSubcategoryPath } from './categoryPaths';

const leaf = { id: 'men', title: 'Men', handle: 'men', categories: [] };
const withChildren = (count: number) => ({ ...leaf, categories: Array.from({ length: count }, () => leaf) });

afterEach(() => jest.restoreAllMocks());

test.each([
  [false, 2, '/shop/pindex/men'],
  [false, 3, '/shop/men'],
  [true, 0, '/shop/pindex/men'],
  [true, 1, '/shop/men'],
])('second brand %s: a root category with %i children opens %s', (isTamsel, children, path) => {
  jest.spyOn(brand, 'isTamsel').mockReturnValue(isTamsel);
  expect(getRootCategoryPath(withChildren(children))).toBe(path);
});

test.each([
  [2, 1, '/shop/men'],
  [2, 0, '/shop/pindex/men'],
  [3, 5, '/shop/pindex/men'],
])('a subcategory %i deep with %i children opens %s', (depth, children, path) => {
  const parentCategoryTree = Array.from({ length: depth }, () => leaf);
  const category = { ...withChildren(children), parentCategoryTree, hidden: false, enableGridBreak: false };
  expect(getSubcategoryPath(category)).toBe(path);
});
