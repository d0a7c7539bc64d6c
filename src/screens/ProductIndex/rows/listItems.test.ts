/*
 * Checks the rows that `getGridItems` makes from a page of products, and the counts shown with the
 * pagination. `itemsOf` builds one single grid from an empty result and the given number of
 * products, and each test changes only the fields it is about.
 */
import { range } from 'es-toolkit/math/range';
import type { EngagementMessage } from '@/commerce/records/engagement';
import type { ProductIndex } from '@/commerce/records/listing';
import { emptyResult } from '@/screens/ProductIndex/grid/pages';
import { getNextCount, getPaginationCountsInfo } from '@/screens/ProductIndex/pagination/paginationCounts';
import { aProduct } from '@/testing/records';
import { getGridItems } from './listItems';

function itemsOf(count: number, fields: Partial<ProductIndex> = {}, stories: EngagementMessage[] = []) {
  const query = { categoryId: 'men' };
  const products = range(count).map((index) => aProduct({ id: `P${index}` }));
  // `fields` is spread last, so it can replace even the products.
  const commerceData = { ...emptyResult(query), products, ...fields };
  return getGridItems({ row: { type: 'grid', id: 'single', query }, commerceData }, stories);
}

// With 33 products and a further page, 30 are shown and 3 are left over; with 30, it is 28 and 2.
// On a last page, at the limit of 200, or with just 3 or 2 products, nothing is held back.
test.each([
  [33, { hasNextPage: true }, 30],
  [30, { hasNextPage: true }, 28],
  [33, { hasNextPage: false }, 33],
  [200, { hasNextPage: true, limit: 200 }, 200],
  [3, { hasNextPage: true }, 3],
  [2, { hasNextPage: true }, 2],
])('of %i products with %j the grid shows %i and the teaser gets the rest', (count, fields, shown) => {
  const items = itemsOf(count, fields);
  // One row for each pair, and the pagination row.
  expect(items).toHaveLength(Math.ceil(shown / 2) + 1);
  expect(items.at(-1)).toMatchObject({
    displayedCount: shown,
    paginationProducts: { length: count - shown },
  });
});

test("a category's stories take their rows among the products, except its hero", () => {
  const story = (id: string, row: number, isHero = false, categoryId = 'men') => ({
    id,
    content: { plpOptions: { row, isHero, categoryId } },
  });
  const stories = [
    story('hero', 0, true),
    story('replaced', 3),
    story('later', 3),
    story('lower hero', 1, true),
    story('elsewhere', 2, false, 'women'),
    story('beyond the end', 9),
  ];

  // Six products make three rows. `lower hero` goes in at index 1 because only a hero at row 0 is
  // left out, and `later` then goes in at index 3 of the longer list. Row 9 is past the end and is
  // skipped.
  expect(itemsOf(6, {}, stories).map((item) => ('message' in item ? item.message.id : item.type))).toEqual([
    'products',
    'lower hero',
    'products',
    'later',
    'products',
    'pagination',
  ]);
});

test.each([
  [{}, false],
  [{ brand: ['House'] }, false],
  [{ size: ['M'] }, true],
  [{ brand: ['House'], size: ['M'] }, true],
])('an empty grid refined by %j offers a reset: %s', (refinements, canReset) => {
  // A brand alone offers no reset, but a size does, also beside a brand.
  expect(itemsOf(0, emptyResult({ categoryId: 'men', refinements }))).toMatchObject([
    { type: 'no-result', canReset },
  ]);
});

test('the counts follow the page', () => {
  const third = { page: 3, total: 100, hasNextPage: true };
  // Three pages of 30 make 90, which leaves 10 to load. A fourth page would make 120, so the count
  // stops at the total.
  expect([getPaginationCountsInfo(third), getNextCount(third)]).toEqual(['Showing 90 of 100', 10]);
  expect(getPaginationCountsInfo({ page: 4, total: 100, hasNextPage: false })).toBe('Showing 100 of 100');
  expect(getPaginationCountsInfo({ page: 1, total: 0, hasNextPage: false })).toBe('');
});
