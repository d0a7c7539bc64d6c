/*
 * Pins down what a press does to a selection, which refinements get a group, and how a selection
 * is counted and turned into chips. The cases run the helpers directly on small literal selections
 * and share no state.
 */
import type { SelectedRefinements } from '@/commerce/records/listing';
import { getChips, removeFilter } from './bars/chips';
import {
  filterRefinementsList,
  getNewQueryRefinements,
  getSelectedRefinementsTotalCount,
} from './refinements';

test.each<[string, string, SelectedRefinements, SelectedRefinements]>([
  ['M', 'size', { size: ['S'] }, { size: ['S', 'M'] }],
  ['S', 'size', { size: ['S'], fit: ['Slim'] }, { fit: ['Slim'] }],
  ['(50..100)', 'price', { price: ['(0..50)'] }, { price: ['(50..100)'] }],
  ['(0..50)', 'price', { price: ['(0..50)'] }, {}],
  ['House', 'brand', { c_brand: ['A', 'B'] }, { brand: ['House'] }],
])('a press on %s of %s turns %j into %j', (value, id, before, after) => {
  // Freezing makes a write to the selection object throw, so the helper has to return a new one.
  // The strict comparison also tells a missing key from an undefined one: an emptied refinement
  // must be gone.
  expect(getNewQueryRefinements(value, id, Object.freeze(before))).toStrictEqual(after);
});

test('styles never have a group, and a single value has one only while it is selected', () => {
  const group = (id: string, ...values: string[]) => ({
    id,
    title: id,
    values: values.map((value) => ({ value, title: value })),
  });
  const groups = [
    group('style', 'a', 'b'),
    group('fit', 'Slim'),
    group('brand', 'House'),
    group('size', 'S', 'M'),
  ];

  // Both fit and brand have a single value; brand stays only because it is selected.
  expect(filterRefinementsList(groups, { brand: ['House'] }).map(({ id }) => id)).toEqual(['brand', 'size']);
});

test('styles count once and form one chip; a removed chip takes only its own values', () => {
  const selected = { c_size: ['S', 'M'], style: ['a', 'b', 'c'] };
  const chips = getChips(selected);

  expect(getSelectedRefinementsTotalCount(selected)).toBe(3);
  // Joining the entries makes key order part of the check: what is left of c_size comes after
  // style.
  expect(chips.map((chip) => [chip.title, Object.entries(removeFilter(selected, chip)).join(' ')])).toEqual([
    ['S', 'style,a,b,c c_size,M'],
    ['M', 'style,a,b,c c_size,S'],
    ['My Style', 'c_size,S,M'],
  ]);
});

test.each([
  ['(500..999999)', '(500 & up)'],
  ['(1000..9999)', '(1000 & up)'],
  ['(500..999)', '(500..999)'],
  ['(999..1500)', '(999..1500)'],
  ['(9999..15000)', '(9999..15000)'],
])('the price %s reads %s', (value, title) => {
  // Four nines are needed, and in the upper bound: 999 is too short, and a lower bound of 9999 is
  // left as it is.
  expect(getChips({ price: [value] })).toMatchObject([{ title }]);
});
