/*
 * Checks which id of a saved item can go straight into the bag, and that a gift card can be
 * recognised without its product. Table rows are spread over a base item with the id P, so a row
 * without a productId of its own is tested as P.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { aProduct } from '@/testing/records';
import { getGiftCardType, getProductIdForAddingToCart } from './listItems';

const variant = (id: string, available = true) => ({
  id,
  available,
  optionValues: [],
  priceType: 'basic' as const,
});
const master = (fields: Partial<NormalizedProduct>) => aProduct({ type: { master: true }, ...fields });

// The custom price is text and has to be above zero to count. A master gives its variant's id only
// if that variant is the sole one and available, so V with W, or a sold out V, gives null.
it.each([
  ['a gift card with an amount', { productId: '31162', c_customPrice: '50' }, '000000001010'],
  ['a gift card without one', { productId: '31162', c_customPrice: '0' }, null],
  ['a variant', { product: aProduct({ type: { variant: true } }) }, 'P'],
  ['a donation', { product: aProduct({ type: { variant: true }, c_isDonationProduct: true }) }, null],
  ['a master with one variant', { product: master({ variants: [variant('V')] }) }, 'V'],
  ['a master whose one variant is sold out', { product: master({ variants: [variant('V', false)] }) }, null],
  ['a master with a choice', { product: master({ variants: [variant('V'), variant('W')] }) }, null],
  ['a set', { product: master({ variants: [variant('V')], c_ProductSet: true }) }, null],
])('finds what goes straight into the bag for %s', (_what, item, expected) => {
  expect(getProductIdForAddingToCart({ productId: 'P', ...item })).toBe(expected);
});

it('knows a gift card of custom value by its id alone', () => {
  expect(getGiftCardType({ productId: '000000001010' })).toEqual({
    isGiftCardProduct: true,
    isVirtualGiftCard: false,
  });
});
