/*
 * Runs useGrids through renderHook and checks the rows it returns, first for a category split by
 * attribute, then for the listings that fall back to one grid or to none.
 */
import { renderHook } from '@testing-library/react-native';
import { useGrids } from './useGrids';

const category = { enableGridBreak: true, gridBreakAttribute: 'type' };
/**
 * An explicit count of 0 drops a value, while a missing count keeps it: capes goes, polos and
 * coats stay.
 */
const values = [
  { value: 'capes', title: 'capes', count: 0 },
  { value: 'polos', title: 'polos', count: 1 },
  { value: 'coats', title: 'coats' },
];
const details = { refinements: [{ id: 'c_type', title: 'Type', values }] };

const rowsOf = (listing: Partial<Parameters<typeof useGrids>[0]>) =>
  renderHook(() => useGrids({ category, details, query: {}, ...listing })).result.current;

test('a grid-break category gets one short grid for each value that has products, under the fixed rows', () => {
  // toMatchObject ignores extra fields but not extra rows. Coats has gridIndex 1 because the index
  // is counted after capes is dropped.
  expect(rowsOf({ query: { categoryId: 'men' } })).toMatchObject([
    { type: 'engagement-hero' },
    { type: 'header' },
    { type: 'filters-bar' },
    { type: 'placeholder' },
    {
      query: { categoryId: 'men', limit: 12, refinements: { c_type: ['polos'] } },
      adjustOffsetGridTitle: true,
    },
    { query: { refinements: { c_type: ['coats'] } }, adjustOffsetGridTitle: false, gridIndex: 1 },
  ]);
});

test.each([
  ['a sort', { query: { sortBy: 'newest' } }, ['single']],
  ['a filter', { query: { refinements: { size: ['M'] } } }, ['single']],
  ['a keyword, before the details', { query: { keyword: 'polo' }, details: undefined }, ['single']],
  [
    'an attribute that no refinement has',
    { category: { ...category, gridBreakAttribute: 'fit' } },
    ['single'],
  ],
  ['no details yet', { details: undefined }, []],
])('with %s', (_, listing, grids) => {
  // The first four rows are the fixed ones, so slice(4) leaves just the grids.
  expect(
    rowsOf(listing)
      .slice(4)
      .map(({ id }) => id),
  ).toEqual(grids);
});
