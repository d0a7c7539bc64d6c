/*
 * Checks the pure rules behind the home product page: merging linked products, splitting swatches
 * by price type, picking a variant for a swatch, filtering by material, and formatting prices and
 * item lists. The cases share a variant factory that reads option values out of the ID, and one
 * upholstery option with the values flax and ink.
 */
import { getVariantBySelectedOption } from '@/commerce/products/variants';
import type { PriceType, ProductOption, ProductVariant } from '@/commerce/records/product';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { aProduct } from '@/testing/records';
import {
  getPriceString,
  getVariantForSwatch,
  splitVariantsByPriceType,
  toSwatches,
} from './options/optionRules';
import { mergeOffers, withMaterials } from './selection/linkedProducts';
import { splitIntoItems } from './splitIntoItems';

/**
 * The ID doubles as the choice: 'ink-M' becomes upholstery 'ink' and size 'M', so an expected ID
 * also tells which options were matched.
 */
const variant = (
  id: string,
  available = true,
  priceType: PriceType = 'basic',
  value = 100,
): ProductVariant => {
  const [upholstery = '', size = ''] = id.split('-');
  const optionValues = Object.entries({ upholstery, size }).map(([name, value]) => ({ name, value }));
  return { id, available, priceType, price: makeCurrency({ value }), optionValues };
};

const upholstery: ProductOption = {
  id: 'upholstery',
  name: 'Upholstery',
  values: [
    { name: 'Flax Linen', value: 'flax' },
    { name: 'Ink Wool', value: 'ink' },
  ],
};

// The two products list the same options in opposite order, so a match by position instead of by
// option ID would fail here.
test('the variants of a linked product can be chosen by the options of the first', () => {
  const size: ProductOption = { id: 'size', name: 'Size', values: [{ name: 'M', value: 'M' }] };
  const { productVariants } = mergeOffers([
    aProduct({ options: [size, upholstery], variants: [] }),
    aProduct({ options: [upholstery, size], variants: [variant('ink-M')] }),
  ]);
  expect(getVariantBySelectedOption(productVariants, { size: 'M', upholstery: 'ink' })?.id).toBe('ink-M');
});

test('a sale swatch is known by its value, whatever its name', () => {
  const variants = [
    variant('flax-S', true, 'basic', 50),
    variant('INK-S', true, 'sale', 90),
    variant('ink-M', true, 'sale', 80),
  ];
  // No variant carries the name 'Ink Wool'; the value 'ink' has to do the matching. The price
  // expected is the 80 of ink-M, not the 90 of INK-S.
  const { regular, sale, salePrice } = splitVariantsByPriceType(upholstery, variants);
  expect([regular, sale]).toEqual(upholstery.values.map((value) => [value]));
  expect(salePrice?.value.toNumber()).toBe(80);
});

test.each([
  ['keeps the size even when it is sold out', 'ink', 'S', 'ink-S'],
  ['moves to a size in stock when the chosen one is not made', 'ink', 'L', 'ink-M'],
  ['takes a sold-out size when there is no other', 'flax', 'S', 'flax-L'],
  ['finds nothing for a value without variants', 'moss', 'S', undefined],
])('a swatch press %s', (_, upholstery, size, expected) => {
  // The sold-out ink-S stands first on purpose: for size L, simply taking the first ink variant
  // would give ink-S instead of the ink-M in stock.
  const variants = [variant('ink-S', false), variant('ink-M'), variant('flax-L', false)];
  expect(getVariantForSwatch(variants, { upholstery, size }, 'upholstery')?.id).toBe(expected);
});

test('the filter hides a value of no known material, but only once the materials are known', () => {
  const { optionsData, materialOptions } = withMaterials(
    [upholstery],
    [
      { id: '1', c_upholstery: 'flax', c_mainMaterial: ['Linen', 'Cotton'] },
      { id: '2', c_upholstery: 'flax', c_mainMaterial: ['Linen'] },
      { id: '3', c_upholstery: 'gone', c_mainMaterial: ['Silk'] },
    ],
  );
  const context = {
    productImageGroups: {},
    productVariants: [],
    selectedOptions: {},
    selectedMaterialOptions: { Linen: true },
  };
  // The bare option carries no materials, so the Linen filter leaves it whole; the enriched one
  // loses ink, which no record describes.
  const shown = [upholstery, ...optionsData].map((option) =>
    toSwatches(option, context).values.map(({ value }) => value),
  );

  // Two records name flax, yet Linen counts one swatch. Silk stays at 0 because 'gone' is not
  // among the values, and Cotton, second in its list, gets no entry.
  expect(materialOptions).toEqual({ Linen: 1, Silk: 0 });
  expect(shown).toEqual([['flax', 'ink'], ['flax']]);
});

// Equal prices collapse into one; otherwise the lowest and highest form the range, whatever their
// order, and the 900 between them is not shown.
test.each([
  [[], undefined],
  [[649, 649], '$649.00'],
  [[1200, 649, 900], '$649.00 - $1,200.00'],
])('the prices %j read %s', (prices, expected) => {
  expect(getPriceString(prices)).toBe(expected);
});

test.each([
  ['Oak<br>Brass', ['Oak', 'Brass']],
  ['<ul> <li>Finish #3 </li>\n<li>Wax &amp; oil</li></ul>', ['Finish #3', 'Wax & oil']],
  ['Oak&lt;br&gt;Brass', ['Oak', 'Brass']],
])('%j is split into its items', (html, expected) => {
  expect(splitIntoItems(html)).toEqual(expected);
});
