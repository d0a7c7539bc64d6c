/*
 * Checks which picture stands for a product on cards, wishlists, bag lines and in a chosen colour,
 * and how its address is given an image preset. The cases share a shirt in two colours, a bare
 * copy without pictures or variants, and a set that holds the shirt. Most expectations turn on a
 * fallback: to the first colour, to the first product of a set, or to nothing.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct } from '@/commerce/records/product';
import { Brands } from '@/foundation/brand/types';
import { env } from '@/framework/env/env';
import { attribute, imageGroup, masterDocument, variantEntry } from '@/testing/documents';
import { getPreselectedColor, getProductCardImage } from './cardImages';
import { getColorImage } from './getColorImage';
import { getCustomerProductListItemImageURI } from './getCustomerProductListItemImageURI';
import { getProductVariantImage } from './getProductVariantImage';
import { getSelectedProductLifestyleImage } from './getSelectedProductLifestyleImage';

const COLORS = ['Red', 'Navy Blue'];

/**
 * Groups run view by view, Red before Navy Blue in each, so Red is what a missing or unknown
 * colour falls back on.
 */
const shirt = productNormalizer(
  masterDocument({
    variation_attributes: [attribute('colorname', ...COLORS)],
    variants: COLORS.map((colorname) => variantEntry({ colorname })),
    image_groups: ['video', 'alternate10', 'lifestyle'].flatMap((view) =>
      COLORS.map((color) => imageGroup(view, color)),
    ),
  }),
);
const bare: NormalizedProduct = { ...shirt, images: [], imageGroups: undefined, variants: [], options: [] };
const set: NormalizedProduct = {
  ...bare,
  id: 'set',
  type: { set: true },
  master: undefined,
  setProducts: [shirt],
};

// Puts back the brand name that a test replaces, which would otherwise leak into the tests after
// it.
afterEach(() => jest.restoreAllMocks());

it("shows a gift card's own picture when there is one, and a set's first product", () => {
  const eGiftCard = { ...shirt, master: { id: 'qm-virtual-gift-card' } };
  expect(getProductCardImage(eGiftCard, 'virtual', 'plastic')).toEqual({ uri: 'virtual' });
  expect(getProductCardImage({ ...shirt, c_isGiftCardProduct: true }, 'virtual', 'plastic').uri).toBe(
    'plastic',
  );
  // Without a picture passed in, a gift card is treated like any other product and shows its first
  // image.
  expect(getProductCardImage(eGiftCard)).toEqual(shirt.images[0]);
  expect(getProductCardImage(set)).toEqual(shirt.images[0]);
});

it("falls back on each brand's own view types", () => {
  const product = { ...bare, imageGroups: { alternate10: [{ uri: 'a10' }] } };
  expect(getProductCardImage(product)).toEqual({ uri: 'a10' });
  // The product stays the same and only the brand changes: its single view type, alternate10, is
  // not one that this brand's cards use.
  jest.replaceProperty(env.app, 'name', Brands.TAMSEL);
  expect(getProductCardImage(product)).toEqual({});
});

it('recognises a colour that a listing spells without blanks', () => {
  // The set has no options itself, so the colours come from its first product. Only the spelling
  // without the blank is recognised; the others get the first colour.
  const listed = ['NavyBlue', 'Navy Blue', undefined];
  expect(listed.map((color) => getPreselectedColor(set, color))).toEqual(['Navy Blue', 'Red', 'Red']);
});

it("passes over a colour's video, and ignores the colour for home goods", () => {
  expect(getColorImage(shirt, 'Navy Blue')?.uri).toBe('/image/alternate10-Navy Blue');
  // Home goods get the first colour, Red, although Navy Blue is asked for.
  expect(getColorImage({ ...shirt, c_CategoryCode: 'home-rugs' }, 'Navy Blue')?.uri).toMatch(/-Red$/);
  expect(getColorImage({ ...bare, images: [{ uri: 'only' }] }, 'Red')?.uri).toBe('only');
});

it("shows a wishlist item in its colour, with the preset in place of the address's query", () => {
  // In order: a known colour, an unknown one that falls back on Red, a rug that uses its own first
  // image with the old query replaced, and a product without any picture.
  const uris = [
    { ...shirt, c_colorname: 'Navy Blue' },
    { ...shirt, c_colorname: 'Green' },
    { ...shirt, isHomeRugs: true, images: [{ uri: 'rug?$old$' }] },
    bare,
  ].map((product) => getCustomerProductListItemImageURI(product, '?$x$'));
  expect(uris).toEqual([
    '/image/alternate10-Navy Blue?$x$',
    '/image/alternate10-Red?$x$',
    'rug?$x$',
    undefined,
  ]);
});

it("prefers the variant's colour to the given one, even when it has none", () => {
  // A variant without option values still overrules the given Navy Blue, and the result is the
  // first colour.
  const colorless = { id: 'v', priceType: 'basic' as const, optionValues: [] };
  expect(getSelectedProductLifestyleImage(shirt, shirt.variants[1], 'Red')).toBe(
    '/image/lifestyle-Navy Blue',
  );
  expect(getSelectedProductLifestyleImage(shirt, colorless, 'Navy Blue')).toBe('/image/lifestyle-Red');
  expect(getSelectedProductLifestyleImage(bare)).toBe('');
});

// The view type in the address picks the preset, and an existing query is replaced. An empty
// address stays empty and gets no preset.
it.each([
  ['/s7-12_lifestyle?$a$', '/s7-12_lifestyle?$qma10_423_cart$'],
  ['/s7-12_alternate10', '/s7-12_alternate10?$qma10_506_630$&crop=195,0,1605,2000&anchor=1000,1000'],
  ['', ''],
])('sizes the line picture %p', (uri, sized) => {
  expect(getProductVariantImage(uri)).toEqual({ uri: sized });
});
