/*
 * Covers the rules that sort bag lines into kinds, and what follows from a line's kind or flags:
 * address, delivery, availability, picture and texts. Totals and free gift boxing are checked here
 * as well. Lines come from a shared builder with only the fields under test overridden, so each
 * case shows which flag decides.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { CartItem } from '@/commerce/records/cart';
import { brandRules } from '@/foundation/brand/brandRules';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { masterDocument, variantEntry } from '@/testing/documents';
import { aCart, aCartLine, usd } from '@/testing/records';
import { checkFreeGiftBoxing } from './checkFreeGiftBoxing';
import { getCartVariantImage } from './getCartVariantImage';
import { getCartItemDetails, getCartItemOptionsDetail } from './lineDetails';
import { kindOf } from './lineKinds';
import {
  checkIsVGCAndDonationOnlyCart,
  checkShippingAddressIsRequired,
  extractNotOrderableCartItems,
  getCartItemsMasterProductIds,
  getUnAvailableItems,
} from './lines';
import { getGiftBoxesTotalPrice, getTotalsPromoPrice } from './totals';

const LINES = {
  shipped: aCartLine(),
  pickUp: aCartLine({ bopis: true }),
  box: aCartLine({ isGiftWrapProduct: true }),
  eGiftCard: aCartLine({ c_isVirtualGiftCard: true }),
  donation: aCartLine({ c_isDonationProduct: true }),
};

/**
 * The red variant has no primary size, which lets a test below show that a secondary size alone
 * gives no size text.
 */
const shirt = productNormalizer(
  masterDocument({
    variants: [
      variantEntry({ colorname: 'Navy', primarysize: 'M', secondarysize: 'Tall' }),
      variantEntry({ colorname: 'Red', secondarysize: 'Tall' }),
    ],
  }),
);

// Puts back the brand rule that the last test replaces.
afterEach(() => jest.restoreAllMocks());

// Gift boxes are set aside first, so a bag of boxes alone counts as empty, and an empty bag still
// asks for an address. One shipped line is enough to need one. A pick-up line needs none, yet it
// is no intangible, so delivery is not skipped.
it.each<[(keyof typeof LINES)[], boolean, boolean]>([
  [[], true, false],
  [['box'], true, false],
  [['eGiftCard', 'shipped'], true, false],
  [['eGiftCard', 'pickUp'], false, false],
  [['donation', 'box'], false, true],
])('a bag of %j needs an address: %p, skips delivery: %p', (kinds, needsAddress, skipsDelivery) => {
  const lines = kinds.map((kind) => LINES[kind]);
  expect(checkShippingAddressIsRequired(lines)).toBe(needsAddress);
  expect(checkIsVGCAndDonationOnlyCart(lines)).toBe(skipsDelivery);
});

// The first kind that fits wins, so a line flagged as both gift cards is an e-gift card. A picture
// alone makes a design, except on a monogram.
it.each<[string, Partial<CartItem>]>([
  ['product', { c_hasGiftBox: true }],
  ['monogram', { c_isMonogramProduct: true, c_fluidImageURL: 'picture' }],
  ['design', { c_unmadeRecipeId: 'recipe' }],
  ['design', { c_fluidImageURL: 'picture' }],
  ['design', { isCustomizable: true }],
  ['eGiftCard', { c_isVirtualGiftCard: true, c_isGiftCardProduct: true }],
])('is a %s: a line with %j', (kind, fields) => expect(kindOf(aCartLine(fields))).toBe(kind));

it('drops only lines that are known not to be orderable', () => {
  const [soldOut, sofa] = [aCartLine({ available: false }), aCartLine({ c_iswgproduct: true })];
  const items = [LINES.shipped, soldOut, sofa];
  expect(getUnAvailableItems(items)).toEqual([soldOut]);
  expect(extractNotOrderableCartItems(aCart({ items }))).toEqual([sofa]);
});

it('lists each master once, in the order of the lines', () => {
  const productDetails = ['a1', 'b1', 'b2'].map((id) => ({ ...shirt, id, master: { id: id.charAt(0) } }));
  // Here b1 gives b, the unknown product is skipped, a1 gives a, and b2 only repeats b.
  const items = ['b1', 'unknown', 'a1', 'b2'].map((productId) => aCartLine({ productId }));
  expect(getCartItemsMasterProductIds(aCart({ items, productDetails }))).toEqual(['b', 'a']);
  expect(getCartItemsMasterProductIds()).toEqual([]);
});

it("shows a line's design before its stock picture, and a placeholder last", () => {
  const stock = { images: [{ uri: 'stock' }] };
  const designed = aCartLine({ ...stock, c_IMAGE_URL: 'own', c_fluidImageURL: 'design' });
  expect(getCartVariantImage(designed, 'card')).toEqual({ uri: 'design' });
  expect(getCartVariantImage(aCartLine(stock))).toEqual({ uri: 'stock' });
  // The card passed in wins although the line has a stock image.
  expect(getCartVariantImage({ ...LINES.eGiftCard, ...stock }, 'card')).toEqual({ uri: 'card' });
  expect(getCartVariantImage(LINES.shipped)).toBe(assetsImages.imagePlaceholder);
});

it("describes a line's options", () => {
  // The last id matches no variant, so it ends with no texts.
  const texts = ['Navy-M-Tall', 'Red-Tall', 'other'].map((productId) =>
    getCartItemDetails({ productId }, shirt),
  );
  expect(texts).toEqual([['Color: Navy', 'Size: M, Tall'], ['Color: Red'], []]);

  const options = ['Finish', 'Shade'].map((name) => ({ id: name.toLowerCase(), name, values: [] }));
  // The empty shade and the key without an option are both left out.
  const variantOptionValues = { finish: 'Brass', shade: '', unnamed: 'x' };
  expect(getCartItemOptionsDetail({ ...shirt, options, variantOptionValues })).toEqual(['Finish: Brass']);
});

it('adds up gift boxes and promotions exactly', () => {
  // Plain floating-point addition would give 0.30000000000000004. The box without a price adds
  // nothing.
  const boxes = [usd(0.1), usd(0.2), undefined].map((totalPrice) => aCartLine({ totalPrice }));
  expect(getGiftBoxesTotalPrice(boxes)).toEqual(usd(0.3));

  const promos = [
    { code: 'A', valid: true, value: usd(-10) },
    { code: 'B', valid: true, value: usd(-5), isGiftBoxPromo: true },
  ];
  // The flag leaves out the gift-box promotion, so -15 becomes -10.
  expect([getTotalsPromoPrice(promos), getTotalsPromoPrice(promos, true)]).toEqual([usd(-15), usd(-10)]);
  expect(getTotalsPromoPrice([])).toEqual(usd(0));
});

it('boxes gifts for free for members who are not employees, where the brand does', () => {
  expect(checkFreeGiftBoxing(true, false)).toBe(true);
  expect([checkFreeGiftBoxing(false, false), checkFreeGiftBoxing(true, true)]).toEqual([false, false]);
  // The same member as in the first check now gets false, so the brand's rule alone makes the
  // difference.
  jest.replaceProperty(brandRules, 'hasFreeGiftBoxes', false);
  expect(checkFreeGiftBoxing(true, false)).toBe(false);
});
