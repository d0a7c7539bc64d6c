/*
 * Checks what a product tile shows and passes on: the order of its pictures, its fallback picture,
 * its promotion line and the variant to preselect.
 */
import { aProduct } from '@/testing/records';
import { getPipProductCarouselImages, getPipProductPromo, getPipProductVariantId } from './pipProduct';

/**
 * Each group holds Red before Navy, so a result in Navy shows that the image was picked by colour
 * and not by position.
 */
const withGroups = (groups: string[], preferred?: string) =>
  aProduct({
    preselectedColor: 'Navy',
    images: [{ uri: 'lead', groupType: preferred }],
    imageGroups: Object.fromEntries(
      groups.map((group) => [
        group,
        ['Red', 'Navy'].map((color) => ({ uri: `${group}-${color}`, options: { colorname: [color] } })),
      ]),
    ),
  });

// The first row drops the swatch and puts lifestyle second. Without a lifestyle picture, the
// lowest alternate takes second place, before the video. The last row shows that alternates sort
// by number, 3 before 10, and not as text.
test.each([
  [
    'alternate2 alternate10 alternate1 lifestyle video swatch',
    undefined,
    'alternate10 lifestyle video alternate1 alternate2',
  ],
  ['alternate2 alternate10 alternate1 video', undefined, 'alternate10 alternate1 video alternate2'],
  ['alternate10 alternate3 lifestyle', 'lifestyle', 'lifestyle alternate3 alternate10'],
])('orders the groups %s (preferred: %s)', (groups, preferred, order) => {
  const images = getPipProductCarouselImages(withGroups(groups.split(' '), preferred));
  expect(images.map(({ uri }) => uri)).toEqual(order.split(' ').map((group) => `${group}-Navy?$qmapp$`));
});

test("falls back to the search hit's picture for a colour without any", () => {
  // The hit's own preset is cut off before the tile's is added, so "hit?$small$" becomes
  // "hit?$qmapp$".
  const product = { ...withGroups(['lifestyle']), pipFallbackImage: 'hit?$small$' };
  expect(getPipProductCarouselImages(product, 'Green')).toEqual([
    { uri: 'hit?$qmapp$', colorValue: 'Green', usePipFallbackImage: true },
  ]);
});

test("a set shows its first member's first complete promotion", () => {
  // Promotion "a" has no message and is skipped.
  const member = aProduct({
    promotionsDetails: [{ promotion_id: 'a' }, { promotion_id: 'b', callout_msg: '30% off' }],
  });
  expect(getPipProductPromo(aProduct({ type: { set: true }, setProducts: [member] }))).toBe('30% off');
});

test('only a variant in the chosen colour is preselected', () => {
  const variant = aProduct({ type: { variant: true }, variantOptionValues: { colorname: 'Navy' } });
  expect([undefined, 'Navy', 'Red'].map((color) => getPipProductVariantId(variant, color))).toEqual([
    'P1',
    'P1',
    undefined,
  ]);
  // A product that is not itself a variant has none to preselect, whatever the colour.
  expect(getPipProductVariantId(aProduct())).toBeUndefined();
});
