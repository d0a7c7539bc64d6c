/*
 * Checks the product page's logic on a small shirt whose raw document goes through the real
 * normalizer first, so a change there can fail these tests too. The one normalized shirt is shared
 * and never altered: cases that need another shape spread it into a copy or build a new document.
 * Opening a page, finding a variant, narrowing options, selection errors and gallery order all
 * rest on which colour and size pairs the shirt has. The last tests cover a set of two fits, a
 * monogram sent to the bag and read back, and the size chart address.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { ProductDocument } from '@/commerce/wire/product';
import { env } from '@/framework/env/env';
import { attribute, imageGroup, masterDocument, variantEntry } from '@/testing/documents';
import { getLifestyleImageURI } from './getLifestyleImageURI';
import { getNormalizeTamselFitTitle } from './getNormalizeTamselFitTitle';
import { getProductDataFromSet } from './getProductDataFromSet';
import { getProductImages } from './getProductImages';
import { getSizeChartUrl } from './getSizeChartUrl';
import { initializeProductOptionsAndVariantData } from './initializeProductOptionsAndVariantData';
import { normalizeColorOptions, normalizeOptionData } from './options';
import {
  comparePDPAndCartItemPersonalizeOptions,
  getCustomPropertiesForATCRequest,
  getPersonalizeOptionItemsForATCRequest,
} from './personalization';
import {
  getOptionSelectionError,
  getSheetingOptionSelectionError,
  getSizeOptionSelectionError,
} from './selectionErrors';
import { getVariantBySelectedOption } from './variants';

/**
 * Red comes in no S, and Navy in M exists but cannot be ordered, so a size can be unavailable for
 * two different reasons. The finish attribute has no values. The image groups are deliberately in
 * another order than the gallery shows them, and Red has no swatch.
 */
const shirtDocument = (members?: Partial<ProductDocument>) =>
  masterDocument({
    variation_attributes: [
      attribute('colorname', 'Navy', 'Red'),
      attribute('primarysize', 'S', 'M'),
      attribute('finish'),
    ],
    variants: [
      variantEntry({ colorname: 'Navy', primarysize: 'S' }),
      variantEntry({ colorname: 'Navy', primarysize: 'M' }, { orderable: false }),
      variantEntry({ colorname: 'Red', primarysize: 'M' }),
    ],
    image_groups: [
      ...['swatch', 'alternate2', 'lifestyle', 'alternate10', 'video'].map((type) =>
        imageGroup(type, 'Navy'),
      ),
      imageGroup('lifestyle', 'Red'),
    ],
    ...members,
  });
const shirt = productNormalizer(shirtDocument());

describe('opening a product page', () => {
  it.each([
    [{}, { colorname: 'Navy', primarysize: undefined }, undefined],
    [{ colorname: 'Red' }, { colorname: 'Red', primarysize: undefined }, undefined],
    [{ colorname: 'Green', primarysize: 'M' }, { colorname: 'Navy', primarysize: 'M' }, 'Navy-M'],
    [{ colorname: 'Red', primarysize: 'M' }, { colorname: 'Red', primarysize: 'M' }, 'Red-M'],
  ])('with %j chooses %j', (wanted, selection, variant) => {
    const opened = initializeProductOptionsAndVariantData(shirt, wanted);
    // The strict comparison tells a size that is present but undefined from one that is missing.
    // It also proves that finish, which has no values, gets no entry in the selection.
    expect(opened.selectedOptions).toStrictEqual(selection);
    expect(opened.selectedVariant?.id).toBe(variant);
  });

  it("offers every size of a towel's colour", () => {
    const towel = { ...shirt, c_isTowelProduct: true };
    const { multiSelectedVariants } = initializeProductOptionsAndVariantData(towel);
    expect(multiSelectedVariants.map(({ id }) => id)).toEqual(['Navy-S', 'Navy-M']);
  });
});

it('finds a variant only for a complete selection in its own order', () => {
  // A blank finish is dropped before comparing, so the first selection still has two chosen values
  // and matches. The second holds the same values, but position 0 is primarysize where the variant
  // has colorname. The third has one value against the variant's two.
  const selections = [
    { colorname: 'Red', primarysize: 'M', finish: '' },
    { primarysize: 'M', colorname: 'Red' },
    { colorname: 'Red' },
  ];
  expect(selections.map((selection) => getVariantBySelectedOption(shirt.variants, selection)?.id)).toEqual([
    'Red-M',
    undefined,
    undefined,
  ]);
});

it('narrows an option by the other choices, never by its own', () => {
  const [color, size] = shirt.options ?? [];
  if (!color || !size) throw new Error('The shirt has lost its options');
  const flags = ({ values }: typeof size) => values.map(({ available }) => available);

  // Navy leaves S orderable and M not. In the next call the chosen S does not rule out M, as an
  // option ignores its own choice, and the blank colour counts as no choice, so Red in M makes M
  // available.
  expect(flags(normalizeOptionData(size, { colorname: 'Navy' }, shirt.variants))).toEqual([true, false]);
  expect(flags(normalizeOptionData(size, { colorname: '', primarysize: 'S' }, shirt.variants))).toEqual([
    true,
    true,
  ]);
  // The option passed in still reads as fully available after both calls, so narrowing has to
  // return a new option and leave the shared one alone.
  expect(flags(size)).toEqual([true, true]);

  const colors = (isTowel: boolean) =>
    normalizeColorOptions(color, shirt.imageGroups?.swatch, shirt.variants, { primarysize: 'M' }, isTowel);
  // With M chosen, Navy is unavailable because its M cannot be ordered, while Red in M can be.
  expect(colors(false).values).toMatchObject([
    { swatch: '/image/swatch-Navy', available: false },
    { swatch: undefined, available: true },
  ]);
  // For a towel the chosen M does not narrow the colours, so Navy is available again.
  expect(flags(colors(true))).toEqual([true, true]);
});

it('says what is still to be chosen', () => {
  // An option is asked for only when its id contains "color" or "size", so the unchosen finish
  // never yields an error.
  const selection = { colorname: '', primarysize: 'S', finish: undefined, secondarysize: undefined };
  const withQuantity = (quantity: number) => shirt.variants.map((variant) => ({ ...variant, quantity }));
  const [colorname, size, quantity] = ['Select Color', 'Select Size', 'Select Quantity'];

  expect(getOptionSelectionError(selection)).toEqual({ colorname, secondarysize: size });
  // Three variants of quantity 0 add up to 0, so a towel asks for a quantity under both size ids,
  // even under primarysize, where S is already chosen.
  expect(getOptionSelectionError(selection, withQuantity(0), true)).toEqual({
    colorname,
    primarysize: quantity,
    secondarysize: quantity,
  });
  // An empty list means that no bed size is chosen yet. Once there are variants, only their summed
  // quantity counts, and the error moves to primarysize.
  expect(getSheetingOptionSelectionError(selection, [])).toEqual({ colorname, secondarysize: size });
  expect(getSheetingOptionSelectionError(selection, withQuantity(0))).toEqual({
    colorname,
    primarysize: quantity,
  });
  // Quantities of 1 add up to 3, which satisfies the check although the selection names no size at
  // all.
  expect(getSheetingOptionSelectionError({ colorname: 'Navy' }, withQuantity(1))).toEqual({});
  expect(getSizeOptionSelectionError(selection)).toEqual({ primarysize: size, secondarysize: size });
});

it('orders the gallery of a colour, and falls back to one picture without a colour', () => {
  const gallery = (color?: string, front?: string) =>
    getProductImages(shirt, undefined, color, front).map(({ uri }) => uri);
  // The swatch is left out, and the video comes first with an address under another path than the
  // pictures.
  expect(gallery('Navy')).toEqual([
    '/content/video-Navy',
    '/image/alternate10-Navy',
    '/image/lifestyle-Navy',
    '/image/alternate2-Navy',
  ]);
  // The view type asked for moves to the front, and the others keep their order.
  expect(gallery('Navy', 'lifestyle')).toEqual([
    '/image/lifestyle-Navy',
    '/content/video-Navy',
    '/image/alternate10-Navy',
    '/image/alternate2-Navy',
  ]);
  expect(gallery()).toEqual(['/image/lifestyle-Navy']);
});

describe('a set of fits', () => {
  const set = productNormalizer({
    id: 'set',
    type: { set: true },
    c_tamselFits: 'slim',
    set_products: [
      shirtDocument({ id: 'classic', c_tamselFits: 'classic' }),
      shirtDocument({ id: 'slim', c_tamselFits: 'slim', c_filteredColors: ['Red'] }),
    ],
  });

  // The rows go from the strongest hint to the weakest. A variant id wins over colour and fit, and
  // a fit wins over a colour that it is not limited to. A colour alone leads to classic, because
  // slim is filtered to Red. With no hint the set's own fit, slim, decides.
  it.each([
    ['Red-M', 'Navy', 'classic', 'slim'],
    [undefined, 'Navy', 'slim', 'slim'],
    [undefined, 'Navy', undefined, 'classic'],
    [undefined, undefined, undefined, 'slim'],
  ])('at the variant %s, colour %s and fit %s shows %s', (variantId, color, fit, expected) => {
    expect(getProductDataFromSet(set, variantId, color, fit).id).toBe(expected);
  });

  it("is pictured in its own fit's first colour", () => {
    // Navy comes first in the document, but the slim shirt is filtered to Red, so Red is its first
    // colour.
    expect(getLifestyleImageURI(set, '?$tile$')).toBe('/image/lifestyle-Red?$tile$');
    expect(getLifestyleImageURI({ ...shirt, type: {} }, '?$tile$')).toBe('/image/alternate10-Navy?$tile$');
  });

  it('names the fits it knows', () => {
    // A fit without a title of its own comes back unchanged.
    expect(['customSlim', 'Big'].map(getNormalizeTamselFitTitle)).toEqual(['Custom Slim', 'Big']);
  });
});

it('recognises the bag line that its own request made, and no other monogram', () => {
  const monogram = { c_productIntitials: 'AB', OMS_TC1: 'gold', OMS_PL1: 'cuff' };
  const items = getPersonalizeOptionItemsForATCRequest(monogram, true);
  const optionItems = Object.entries(items).map(([id, value]) => ({ id, value }));
  // Rebuilds a bag line from the request's own items, so sending and recognising are tested
  // against each other. The initials are not among those items: they travel as a custom property
  // and are compared with TX in the attribute set.
  const matches = (attributeSet: string, choices = monogram) =>
    comparePDPAndCartItemPersonalizeOptions(choices, { optionItems, c_cyoAttributeSets: [attributeSet] });

  expect(items).toEqual({ monogramType: 'Yes', OMS_TC1: 'gold', OMS_PL1: 'cuff' });
  expect(getCustomPropertiesForATCRequest(true, monogram, 'shirt')).toStrictEqual({
    c_isMonogramProduct: true,
    c_productIntitials: 'AB',
    c_masterProdId: 'shirt',
  });
  expect(matches('{"TX":"AB"}')).toBe(true);
  expect(matches('{"TX":"AB"}', { ...monogram, OMS_TC1: 'navy' })).toBe(false);
  expect(matches('{"TX":"CD"}')).toBe(false);
  // An attribute set that is not valid JSON counts as no match and must not throw.
  expect(matches('{')).toBe(false);
});

it("opens the product's own size chart or the shared page", () => {
  const chart = { sizeChartCid: 'men-tops', productId: 'shirt' };
  expect(getSizeChartUrl(chart)).toBe(`${env.app.siteName}/men-tops/men-tops.html`);
  expect(getSizeChartUrl({ ...chart, useDynamicSizeChart: true })).toMatch(
    /-Site\/en_US\/DynamicSizeChart-Show\?pid=shirt$/,
  );
});
