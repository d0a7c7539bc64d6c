/*
 * Checks when a category opens a page of its children and when its product listing, the one under
 * `pindex`. The number of children decides, together with the brand for root categories and with
 * the depth for subcategories.
 */
import { env } from '@/framework/env/env';
import { getRootCategoryPath, getSubcategoryPath } from './categoryPaths';

const leaf = { id: 'men', title: 'Men', handle: 'men', categories: [] };
const withChildren = (count: number) => ({ ...leaf, categories: Array.from({ length: count }, () => leaf) });

// Puts back the brand name that a test has replaced.
afterEach(() => jest.restoreAllMocks());

// The brand's limit has to be exceeded: for vevozadurodu 2 children still open the listing, and 3
// > 2 opens the children.
test.each([
  ['vevozadurodu', 2, '/shop/pindex/men'],
  ['vevozadurodu', 3, '/shop/men'],
  ['tamsel', 0, '/shop/pindex/men'],
  ['tamsel', 1, '/shop/men'],
] as const)('%s: a root category with %i children opens %s', (brand, children, path) => {
  jest.replaceProperty(env.app, 'name', brand);
  expect(getRootCategoryPath(withChildren(children))).toBe(path);
});

test.each([
  [2, 1, '/shop/men'],
  [2, 0, '/shop/pindex/men'],
  [3, 5, '/shop/pindex/men'],
])('a subcategory %i deep with %i children opens %s', (depth, children, path) => {
  // Only the length of the parent tree counts, so the same leaf can fill it.
  const parentCategoryTree = Array.from({ length: depth }, () => leaf);
  const category = { ...withChildren(children), parentCategoryTree, hidden: false, enableGridBreak: false };
  expect(getSubcategoryPath(category)).toBe(path);
});
