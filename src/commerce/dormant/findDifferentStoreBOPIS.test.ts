/*
 * Runs the filter for store s1 over a home line and two pick-up lines. The line at s2 is found
 * either way, and the home line only when all the lines are asked for.
 */
import { aCartLine } from '@/testing/records';
import { findDifferentStoreBOPIS } from './findDifferentStoreBOPIS';

it('finds the lines that are not waiting at the pick-up store', () => {
  const items = [
    aCartLine({ itemId: 'home' }),
    aCartLine({ itemId: 'here', bopis: true, c_fromStoreId: 's1' }),
    aCartLine({ itemId: 'there', bopis: true, c_fromStoreId: 's2' }),
  ];
  const elsewhere = (all: boolean) =>
    findDifferentStoreBOPIS({ items }, 's1', all).map(({ itemId }) => itemId);
  expect(elsewhere(false)).toEqual(['there']);
  expect(elsewhere(true)).toEqual(['home', 'there']);
});
