/*
 * Checks the rules of the product page by calling their functions directly, without drawing a
 * screen. The tests build small records and set just what their rule looks at. The hero layout
 * needs a service, whose answer is staged first.
 */
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { aProduct, usd } from '@/testing/records';
import { getDetailBullets, withoutLinks } from './bars/productTexts';
import { getProductStatusText } from './content/getProductStatusText';
import { monetatePdpCarouselExperience } from './page/monetatePdpCarouselExperience';
import {
  getBlockingErrors,
  getFirstChoice,
  getMultiVariantTotal,
  getSelection,
} from './selection/selectionRules';

const aVariant = (changes: Partial<ProductVariant>): ProductVariant => ({
  id: 'v',
  priceType: 'basic',
  available: true,
  optionValues: [],
  ...changes,
});

// The rows fix an order: an orderable product is not unavailable even at stock 0, low stock beats
// a badge, and a badge beats the monogram text. Low stock ends at 10, and a level of 0 does not
// count as low.
test.each<[Partial<NormalizedProduct>, string]>([
  [{ available: false }, 'Currently unavailable'],
  [{ available: false, inventory: { orderable: true, stock: 0 } }, ''],
  [{ c_isInStoreOnly: true }, 'Currently unavailable'],
  [{ stockLevel: 10, pdpBadgeText: 'New' }, 'Low Stock'],
  [{ stockLevel: 11, pdpBadgeText: 'New', c_monogramEnabled: true }, 'New'],
  [{ c_monogramEnabled: true }, 'Monogrammable'],
  [{}, ''],
])('the status of %j is "%s"', (changes, text) => {
  const product = aProduct({ available: true, stockLevel: 0, ...changes });
  expect(getProductStatusText(product, product, aVariant({}))).toBe(text);
  expect(getProductStatusText(product, product, aVariant({ available: false }))).toBe(
    'Currently unavailable',
  );
});

test('the total of several variants counts the monogram of each personalised unit', () => {
  const total = getMultiVariantTotal({
    multiSelectedVariants: [
      { ...aVariant({ id: 'hand', price: usd(20) }), quantity: 2 },
      { ...aVariant({ id: 'bath', price: usd(30) }), quantity: 1 },
      aVariant({ id: 'mat', price: usd(45) }),
    ],
    personalizedProducts: { bath: true, mat: true },
  });
  // `hand` gives 2 * 20 = 40 and `bath` 30, so the monogram of the one `bath` makes up the last
  // 10. `mat` has no quantity and adds nothing, though it is marked as personalised.
  expect(total.toNumber()).toBe(80);
});

test('a choice that no variant has is to be made again', () => {
  const errorsWith = (colors: string[], sizes: string[]) => {
    const values = (names: string[]) => names.map((value) => ({ name: value, value, available: true }));
    const options = [
      { id: 'colorname', name: 'Color', values: values(colors) },
      { id: 'primarysize', name: 'Size', values: values(sizes) },
    ];
    // The one variant has no option values, so no choice can match it.
    const product = aProduct({ options, variants: [aVariant({})] });
    return getBlockingErrors(getSelection(product, getFirstChoice(product)));
  };
  expect(errorsWith([], ['M'])).toEqual({ primarysize: 'Select Size' });
  // With a colour and a size to choose, only the size is asked for again.
  expect(errorsWith(['Navy'], ['M'])).toEqual({ primarysize: 'Select Size' });
  expect(errorsWith(['Navy'], [])).toEqual({ colorname: 'Select Color' });
});

test('the details split only at the ends of list items', () => {
  // Neither the `#` nor the inner tag may split an item, and the blank item is dropped.
  const description = '<ul><li>Our #1 shirt &amp; tie</li> <li> </li><li>Style <b>#42</b></li></ul>';
  expect(getDetailBullets(description)).toEqual(['Our #1 shirt & tie', 'Style #42']);
});

test('the returns text loses its links and nothing else', () => {
  // A link goes together with its text, whether or not it has an `href`.
  expect(withoutLinks('<article>Free. <a href="/a">More</a>Easy.<a>Ask</a></article>')).toBe(
    '<article>Free. Easy.</article>',
  );
});

// The match minds case, so `Horizontal` is passed over like `diagonal`. With no known layout the
// function gives undefined and leaves the default to the hook.
test.each([
  [['diagonal', 'Horizontal', 'vertical', 'horizontal'], 'vertical'],
  [[undefined], undefined],
])('of the hero layouts %j the first known one counts', async (layouts, expected) => {
  const actions = layouts.map((pdpCarouselLayout) => ({ json: { pdpCarouselLayout } }));
  stageVendorAnswer('monetate', 'getActionsData', [{ actions }]);
  expect(await monetatePdpCarouselExperience()).toBe(expected);
});
