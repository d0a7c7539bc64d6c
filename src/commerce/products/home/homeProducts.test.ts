/*
 * Checks the home product helpers against one small sofa, normalised from a backend document as a
 * real product would be, and against hand-made options and images. The cases follow a page from
 * its opening variant and selection, through the linked products, to the option values and
 * pictures shown for a choice. Most expected values depend on the order of fabrics, variants and
 * links in the fixtures, so reordering those changes the results.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { ProductDocument } from '@/commerce/wire/product';
import { attribute, imageGroup, masterDocument, variantEntry } from '@/testing/documents';
import { getFormattedPhoneNumber } from './getFormattedPhoneNumber';
import { getHomeOverrideColorOptionId } from './getHomeOverrideColorOptionId';
import { getLinkedProductIds } from './getLinkedProductIds';
import { getHomeProductImages, getUriFormProductImageGroup, mergeProductImagesGroup } from './homeImages';
import {
  getNormalizedHomeOptionValues,
  mergeProductOptions,
  optionValueMatchedSelectedMaterial,
} from './homeOptions';
import { initializeHomeProductOptionsAndVariantData } from './initializeHomeProductOptionsAndVariantData';

const option = (id: string, ...values: string[]) => ({
  id,
  name: id,
  values: values.map((value) => ({ name: value, value })),
});

/**
 * Linen is the first fabric but is sold out in both sizes, and Wool comes in M only. Choosing by
 * fabric order and choosing by availability therefore give different variants.
 */
const sofa = (members?: Partial<ProductDocument>) =>
  productNormalizer(
    masterDocument({
      id: 'sofa',
      variation_attributes: [attribute('upholstery', 'Linen', 'Wool'), attribute('size', 'S', 'M')],
      variants: [
        variantEntry({ upholstery: 'Wool', size: 'M' }, { price: 300 }),
        variantEntry({ upholstery: 'Linen', size: 'M' }, { price: 200, orderable: false }),
        variantEntry({ upholstery: 'Linen', size: 'S' }, { price: 100, orderable: false }),
      ],
      ...members,
    }),
  );

// The third row has both flags set and shows that the rug rule is applied before the furniture
// rule, so the upholstery option is passed over for the finish. The last three rows have no
// options and get the default id for their kind.
it.each([
  [['finish', 'home-rugs-colorname'], false, true, 'home-rugs-colorname'],
  [['finish', 'home-furniture-upholstery'], false, true, 'home-furniture-upholstery'],
  [['finish', 'home-furniture-upholstery'], true, true, 'finish'],
  [[], true, false, 'home-rugs-colorname'],
  [[], false, true, 'home-furniture-finish'],
  [[], false, false, 'home-lighting-finish'],
])('of %j (rug: %s, furniture: %s) the colour role goes to %s', (ids, isRugs, isFurniture, expected) => {
  expect(
    getHomeOverrideColorOptionId(
      ids.map((id) => option(id)),
      isRugs,
      isFurniture,
    ),
  ).toBe(expected);
});

describe('opening a home product', () => {
  // Availability is overridden after normalising, so Wool is sold out too. The choice then falls
  // to Linen's first variant in the product's variant order, which is M and not S.
  const soldOut = sofa().variants.map((variant) => ({ ...variant, available: false }));

  // The last column lists the expected calls of the selection setter, each as its list of
  // arguments. The unknown id "gone" behaves like no wanted id: the search goes through Linen M
  // and Linen S before it reaches Wool M.
  it.each([
    ['the wanted variant', sofa(), 'Linen-S', [[{ upholstery: 'Linen', size: 'S' }]]],
    ['the first fabric that can be bought', sofa(), 'gone', [[{ upholstery: 'Wool', size: 'M' }]]],
    [
      'the first fabric when all are sold out',
      { ...sofa(), variants: soldOut },
      undefined,
      [[{ upholstery: 'Linen', size: 'M' }]],
    ],
    ['nothing without variants', sofa({ variants: [] }), undefined, []],
  ])('selects %s', (_, product, wantedId, calls) => {
    const setSelection = jest.fn();
    // The variant setter fails in each case where it is called, which shows that the selection is
    // still handed over when loading the variant's details fails.
    const setVariant = jest.fn().mockRejectedValue(new Error('no details'));
    initializeHomeProductOptionsAndVariantData(product, setSelection, setVariant, 'upholstery', wantedId);
    expect(setSelection.mock.calls).toEqual(calls);
    expect(setVariant).toHaveBeenCalledTimes(calls.length);
  });

  // Empty ids and repeats are dropped and the rest reversed, so "sofa", "", "other", "sofa"
  // becomes "other", "sofa". The sofa's own id is put in front only when no link names it, as in
  // the last row. Links that name nothing but the sofa itself give an empty list.
  it.each([
    [['sofa', 'sofa'], []],
    [
      ['sofa', '', 'other', 'sofa'],
      ['other', 'sofa'],
    ],
    [
      ['newer', 'older'],
      ['sofa', 'older', 'newer'],
    ],
  ])('of the products that link to it, %j, it reads %j', (ids, linked) => {
    const product = sofa({ product_links: ids.map((id) => ({ source_product_id: id })) });
    expect(getLinkedProductIds(product)).toEqual(linked);
  });
});

it('tells a value that is sold out from one that is not made in the chosen size', () => {
  const values = getNormalizedHomeOptionValues(option('upholstery', 'Linen', 'Wool'), sofa().variants, {
    size: 'S',
  });
  // Linen S exists but is sold out, so Linen stays enabled without an availability flag, is priced
  // from S alone, and lists S before M. Wool has no S, so it is disabled and its price comes from
  // the M that does exist.
  expect(values).toMatchObject([
    {
      available: undefined,
      disabled: false,
      priceRange: [100],
      matchedVariants: [{ id: 'Linen-S' }, { id: 'Linen-M' }],
    },
    { available: false, disabled: true, priceRange: [300] },
  ]);
});

// Both videos fit the selection, yet only the first is kept. The "large" group is absent from the
// result because the gallery does not read that view type.
it('shows the pictures that the selection does not rule out, after one video', () => {
  const { imageGroups } = sofa({
    image_groups: [
      imageGroup('alternate1'),
      imageGroup('large'),
      imageGroup('lifestyle', 'Wool', 'upholstery'),
      imageGroup('lifestyle', 'Linen', 'upholstery'),
      imageGroup('video'),
      imageGroup('video', 'Linen', 'upholstery'),
    ],
  });
  // The pictures are not tagged with a size, so the chosen size rules none of them out.
  const selection = { upholstery: 'Linen', size: 'S' };
  expect(getHomeProductImages(imageGroups, selection).map(({ uri }) => uri)).toEqual([
    '/content/video-any',
    '/image/lifestyle-Linen',
    '/image/alternate1-any',
  ]);
  expect(getUriFormProductImageGroup(imageGroups?.lifestyle, selection)).toBe('/image/lifestyle-Linen');
  // Without a selection the gallery is empty, even though there are pictures.
  expect(getHomeProductImages(imageGroups, {})).toEqual([]);
});

it("merges a linked product's values and pictures, but adds no option", () => {
  expect(
    mergeProductOptions([option('fabric', 'A', 'B')], [option('fabric', 'B', 'C'), option('legs', 'Oak')]),
  ).toEqual([option('fabric', 'A', 'B', 'C')]);
  const merged = mergeProductImagesGroup(
    { large: [{ uri: 'a' }], video: [{ uri: 'b' }] },
    { video: [{ uri: 'c' }] },
  );
  // Comparing entries rather than objects also checks the order of the view types: those of the
  // second product come first.
  expect(Object.entries(merged)).toEqual([
    ['video', [{ uri: 'c' }, { uri: 'b' }]],
    ['large', [{ uri: 'a' }]],
  ]);
});

// Wool is listed in the filter but not ticked, so being listed is not enough for a match.
it('matches a fabric only by a ticked material', () => {
  const filter = { Wool: false, Linen: true };
  expect(optionValueMatchedSelectedMaterial(filter, { Wool: true })).toBe(false);
  expect(optionValueMatchedSelectedMaterial(filter, { Linen: true })).toBe(true);
});

it('groups the customer-service number in fours', () => {
  expect(getFormattedPhoneNumber('8885550123')).toBe('8885-5501-23');
  // A number that already contains a non-digit is returned as it was typed.
  expect(getFormattedPhoneNumber('1-888-555-0123')).toBe('1-888-555-0123');
});
