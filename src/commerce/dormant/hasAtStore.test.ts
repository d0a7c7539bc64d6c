/*
 * Checks that only the first store counts: 3 in the second does not make up for 0 in the first.
 */
import { hasAtStore } from './hasAtStore';

it.each<[{ ATS: number }[] | undefined, boolean]>([
  [undefined, false],
  [[], false],
  [[{ ATS: 0 }, { ATS: 3 }], false],
  [[{ ATS: 3 }], true],
])('a product with the stores %j is there: %s', (stores, expected) => {
  expect(hasAtStore({ c_bopis_storeInventory: stores })).toBe(expected);
});
