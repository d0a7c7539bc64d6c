/*
 * Pins down how availabilityAt reads stock for one store, first for a single product and then for
 * a list of them.
 */
import { aProduct } from '@/testing/records';
import { availabilityAt } from './availability';

/**
 * The other store's stock of 9 is there to show that only the asked store's entry decides: with
 * '0' at 'this', the answer must still be false.
 */
const stocked = (id: string, ATS?: string | number) =>
  aProduct({
    id,
    c_bopis_storeInventory: [
      { bopisStore: 'other', ATS: 9 },
      { bopisStore: 'this', ATS },
    ],
  });

test.each([
  ['3', true],
  [1, true],
  ['0', false],
  ['many', false],
  [undefined, false],
])('a stock of %j makes available %j', (ATS, available) => {
  expect(availabilityAt('this', stocked('a', ATS))).toEqual({ available });
});

// A sold-out product counts towards total but not towards current, while one without inventory
// counts in neither: three products give 1 of 2.
test('of a list, only products with store inventory count', () => {
  const [inStock, soldOut, uncounted] = [stocked('a', 2), stocked('b', 0), aProduct({ id: 'c' })];

  expect(availabilityAt('this', [inStock, soldOut, uncounted])).toEqual({
    available: true,
    itemsAvailable: { items: [inStock], total: 2, current: 1 },
  });
  expect(availabilityAt('unlisted', [inStock])).toMatchObject({
    available: false,
    itemsAvailable: { current: 0 },
  });
  expect(availabilityAt('this', [uncounted])).toEqual({ available: false });
});
