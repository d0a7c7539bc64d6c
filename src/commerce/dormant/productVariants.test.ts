/*
 * Checks two lookups on a shirt with a red and a navy blue variant: the variant that a listing
 * picture shows, and the id of a product's master.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct } from '@/commerce/records/product';
import { attribute, masterDocument, variantEntry } from '@/testing/documents';
import { getPLPProductVariant } from './getPLPProductVariant';
import { getProductMasterID } from './getProductMasterID';

const COLORS = ['Red', 'Navy Blue'];
const shirt = productNormalizer(
  masterDocument({
    variation_attributes: [attribute('colorname', ...COLORS)],
    variants: COLORS.map((colorname) => variantEntry({ colorname })),
  }),
);
const set: NormalizedProduct = {
  ...shirt,
  id: 'set',
  type: { set: true },
  master: undefined,
  variants: [],
  setProducts: [shirt],
};

it("finds the variant in a listing's picture, also inside a set", () => {
  const imageGroups = { lifestyle: [{ uri: '/s7-2_lifestyle', optionId: 'colorname', optionValue: 'Navy' }] };
  const product = { ...shirt, imageGroups };
  // The picture says "Navy" while the variant is "Navy Blue", so the lookup has to accept more
  // than equal names.
  expect(getPLPProductVariant('/s7-2_lifestyle?$a_b$', { ...set, setProducts: [product] })?.id).toBe(
    'Navy Blue',
  );
  // Without the query, the same picture is expected to give the first variant.
  expect(getPLPProductVariant('/s7-2_lifestyle', product)?.id).toBe('Red');
});

it('names the master of a master and of a variant', () => {
  // The first shirt has lost its master and must name itself; the second keeps the shirt's master
  // under another id.
  const products = [{ ...shirt, master: undefined }, { ...shirt, id: 'Red', type: { variant: true } }, set];
  expect(products.map(getProductMasterID)).toEqual(['shirt', 'shirt', undefined]);
});
