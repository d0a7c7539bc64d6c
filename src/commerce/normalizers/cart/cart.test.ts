/*
 * Runs raw baskets through the first stage in `DemandwareNormalizer` and hands the resulting
 * record, together with the same basket, to the second stage or to the list of promotions. Small
 * helpers build the input, so that a case names only the members it is about. Many cases are there
 * for missing, zero or malformed amounts and texts, where the result must be unknown or empty
 * rather than wrong. The cases don't build on each other and can run in any order.
 */
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { BasketDocument, ProductItemDocument } from '@/commerce/wire/basket';
import { CART_GIFT_BOX_ID } from '@/foundation/constants/commerce';
import { attribute, imageGroup, masterDocument } from '@/testing/documents';
import { CartCommerceCloudNormalized } from './CartCommerceCloudNormalized';
import { outOfStockIds } from './outOfStockIds';
import { normalizePromos } from './promos';

const basketOf = (members: Partial<BasketDocument>): BasketDocument => ({ basket_id: 'b1', ...members });

/**
 * Takes one line through both stages. It is line `i1` with two units of product `v1` unless the
 * case says otherwise, as the given members are spread last. Without products the line is finished
 * from the basket alone.
 */
function finishedLine(line: Partial<ProductItemDocument>, products?: NormalizedProduct[]) {
  const basket = basketOf({ product_items: [{ item_id: 'i1', product_id: 'v1', quantity: 2, ...line }] });
  return CartCommerceCloudNormalized.items(basket, DemandwareNormalizer.cart(basket, 'USD', products))[0];
}

describe('a line', () => {
  // In the second row 80 differs from the standard 120, so the line is marked down and its unit
  // list price is 120 / 2 = 60. In the third the discounted price equals the standard one, which
  // is no markdown, so the price stays 100 and the unit list price 50. A discount to 0 is a
  // markdown, but a reported price of 0 is left out. The parsed row holds its amounts as texts,
  // and the last two guard against floating-point residue: 139.92999999999998 must read 139.93,
  // and 0.3 / 3 must be 0.1.
  it.each<[Partial<ProductItemDocument>, string]>([
    [{}, '100 100 50 -'],
    [{ price_after_item_discount: 80, c_standardPrice: 120 }, '80 120 60 80'],
    [
      { price_after_item_discount: 120, c_standardPrice: 120, price_after_order_discount: 90 },
      '100 120 50 90',
    ],
    [{ price_after_item_discount: 0 }, '0 100 50 -'],
    [JSON.parse('{"price_after_item_discount":"80.00","c_standardPrice":"120.00"}'), '80 120 60 80'],
    [{ base_price: 19.99, price: 139.92999999999998, quantity: 7 }, '139.93 139.93 19.99 -'],
    [{ price_after_item_discount: 0.2, c_standardPrice: 0.3, quantity: 3 }, '0.2 0.3 0.1 0.2'],
  ])(
    'of two at 50 with %j has the price, list price, unit list price and reported price %s',
    (line, expected) => {
      // The two prices come before the spread so that a row can replace them, as the one at 19.99
      // does.
      const item = finishedLine({ base_price: 50, price: 100, ...line });
      const amounts = [item?.price, item?.originalPrice, item?.unitOriginalPrice, item?.brazePrice];
      // The dash keeps a missing amount apart from an amount of 0.
      expect(amounts.map((money) => money?.value ?? '-').join(' ')).toBe(expected);
    },
  );

  // The store's stock is tested against undefined, not for truth, so that a store with 0 units
  // still gets its entry.
  const stocked = (stock_level: number, atStore?: number) => ({
    inventory: { stock_level },
    ...(atStore !== undefined && { c_bopis_storeInventory: [{ bopisStore: 's1', ATS: atStore }] }),
  });
  // Undefined means that the stock is unknown, which is not the same as sold out. A line to be
  // picked up is unknown when only the online level is given, since that level says nothing about
  // the store.
  it.each([
    ['delivered', 'sold out online', undefined, stocked(0, 3), false],
    ['delivered', 'in stock online alone', undefined, stocked(3, 0), true],
    ['delivered', 'on back-order', undefined, { inventory: { stock_level: 0, orderable: true } }, true],
    ['delivered', 'of unknown stock', undefined, {}, undefined],
    ['picked up', 'sold out online', 's1', stocked(0), undefined],
    ['picked up', 'sold out in the store alone', 's1', stocked(3, 0), false],
  ])(
    'that is %s and %s is judged by where it comes from',
    (_how, _stock, c_fromStoreId, fields, available) => {
      const product = productNormalizer({ id: 'v1', ...fields });
      expect(finishedLine({ c_fromStoreId }, [product])?.available).toBe(available);
    },
  );

  it('takes its picture from its variant, and what the variant lacks from the master', () => {
    // The variant has no brand, so the brand in the result can only come from the master. Its
    // `master_id` names the master it belongs to.
    const variant = productNormalizer({
      id: 'v1',
      master: { master_id: 'shirt' },
      image_groups: [imageGroup('large')],
      c_giftwrappable: true,
    });
    const master = productNormalizer(
      masterDocument({ brand: 'Tamsel', variation_attributes: [attribute('colorname')] }),
    );
    const line = {
      c_fromStoreId: 's1',
      c_appliedProductPromotion: '[{"name":"Spring"}]',
      option_items: [{ option_id: 'monogramType', option_value_id: 'Yes' }],
    };
    // `options` are the basket line's own. This line sends none, so they are undefined although
    // the master has a variation attribute.
    expect(finishedLine(line, [master, variant])).toMatchObject({
      images: [{ uri: '/image/large-any?$qmapp$' }],
      brand: 'Tamsel',
      bopis: true,
      c_fromStoreId: 's1',
      c_giftwrappable: true,
      c_appliedProductPromotion: [{ name: 'Spring' }],
      optionItems: [{ id: 'monogramType', value: 'Yes' }],
      options: undefined,
    });
  });

  it('is told for the gift boxes or for a design by its product, the boxes also without its record', () => {
    const designed = productNormalizer({ id: 'v1', c_isUnMadeProduct: true });
    expect(finishedLine({}, [designed])).toMatchObject({ isCustomizable: true, isGiftWrapProduct: false });
    // No products are passed here, so the product id alone has to give the gift box away.
    expect(finishedLine({ product_id: CART_GIFT_BOX_ID })).toMatchObject({ isGiftWrapProduct: true });
  });

  // The first text breaks off and is no JSON. The second is valid JSON but no list, so it needs a
  // check of its own after parsing.
  it.each(['[{"name":"Spr', 'null'])('stays in the bag when its promotions read %s', (text) => {
    const item = finishedLine({ c_appliedProductPromotion: text });
    expect(item).toMatchObject({ itemId: 'i1', c_appliedProductPromotion: undefined });
  });

  // Only a size of 1200 by 1200 is replaced; 800 by 800 stays. A picture without a size gets one,
  // joined by `&` where the address already has a query.
  it.each([
    ['/img?width=1200&height=1200', '/img?width=540&height=540'],
    ['/img?width=800&height=800', '/img?width=800&height=800'],
    ['/img', '/img?width=540&height=540'],
    ['/img?recipe=7', '/img?recipe=7&width=540&height=540'],
  ])('shrinks the customised picture %s to %s', (url, expected) => {
    expect(finishedLine({ c_fluidImageURL: url })?.c_fluidImageURL).toBe(expected);
  });
});

it('counts units without gift boxes, unless the backend gives a count', () => {
  const lines = [
    { productId: 'a', quantity: 1 },
    { productId: 'b', quantity: 2 },
    { productId: CART_GIFT_BOX_ID, quantity: 3 },
  ];
  // The lines add up to 1 + 2 = 3 with the three gift boxes left out. Null stands for no count,
  // while 0 is a count and is kept.
  expect([null, 7, 0].map((given) => CartCommerceCloudNormalized.itemsCount(lines, given))).toEqual([
    3, 7, 0,
  ]);
});

it('counts a line without a quantity as one', () => {
  const { items } = DemandwareNormalizer.cart(
    basketOf({ product_items: [{ product_id: 'a' }, { product_id: 'b', quantity: 2 }] }),
    'USD',
  );
  // `itemsCount` adds the quantities as they stand, so the missing one must already have been
  // filled in by the first stage: 1 + 2 = 3.
  expect(CartCommerceCloudNormalized.itemsCount(items)).toBe(3);
});

it('totals an untaxed basket by its products, and leaves its tax unknown', () => {
  const untaxed = DemandwareNormalizer.cart(
    basketOf({ order_total: null, product_total: 25, tax_total: null }),
    'USD',
  );
  expect(untaxed.total?.value.toNumber()).toBe(25);
  expect(untaxed.tax).toBeUndefined();

  // Where both amounts are there, the order total wins over the product total: 55, not 50.
  const taxed = basketOf({ order_total: 55, product_total: 50 });
  expect(DemandwareNormalizer.cart(taxed, 'USD').total?.value.toNumber()).toBe(55);
});

it("adds a provider's members to its own payment, and the order number to all", () => {
  const basket = basketOf({
    payment_instruments: [
      { payment_instrument_id: 'gift' },
      { payment_instrument_id: 'pp', c_paypalToken: 'EC-1' },
    ],
  });
  const entries = DemandwareNormalizer.cart(basket, 'USD').payments;
  // The token is joined by payment id, so `gift` must not get it. The order number belongs to the
  // whole order and goes to both.
  expect(CartCommerceCloudNormalized.payments(basket, entries, '0042')).toEqual([
    { id: 'gift', sfccOrderNumber: '0042' },
    { id: 'pp', sfccOrderNumber: '0042', payPalToken: 'EC-1' },
  ]);
});

it('lists automatic discounts, then coupons, then discounts on gift boxes', () => {
  // Coupon `c1` finds its text through the code it shares with `p1`. `p2` has a price of 0, so its
  // amount comes from the applied discount. `p3` is on an ordinary product and must not show up in
  // the list.
  const basket = basketOf({
    coupon_items: [
      { coupon_item_id: 'c1', code: 'TEN', valid: true },
      { coupon_item_id: 'c2', code: 'OLD' },
      { coupon_item_id: 'c3' },
    ],
    order_price_adjustments: [
      { promotion_id: 'p1', coupon_code: 'TEN', item_text: 'Ten off', price: -10 },
      { promotion_id: 'p2', item_text: 'Members', price: 0, applied_discount: { amount: 15 } },
    ],
    product_items: [
      { product_id: 'v1', quantity: 1, price_adjustments: [{ promotion_id: 'p3', price: -1 }] },
      { product_id: CART_GIFT_BOX_ID, quantity: 1, price_adjustments: [{ promotion_id: 'p4', price: -5 }] },
    ],
  });
  const promos = normalizePromos(basket, DemandwareNormalizer.cart(basket, 'USD'));
  // The money is turned into a plain number for the comparison. `toEqual` treats an undefined
  // member like a missing one, so the coupons without a text or a value need not spell that out.
  expect(promos.map((promo) => ({ ...promo, value: promo.value?.value.toNumber() }))).toEqual([
    { id: 'p2', code: 'implicit', valid: true, text: 'Members', value: -15 },
    { id: 'c1', code: 'TEN', valid: true, text: 'Ten off', value: -10 },
    { id: 'c2', code: 'OLD', valid: false },
    { id: 'c3', code: '', valid: false },
    { id: 'p4', code: '', valid: true, isGiftBoxPromo: true, value: -5 },
  ]);
  // Neither a missing basket nor a null list of adjustments may throw.
  expect(normalizePromos()).toEqual([]);
  expect(normalizePromos({ order_price_adjustments: null })).toEqual([]);
});

it('finds the products that a notice reports as sold out', () => {
  // The notice uses its type a second time, as the key in its details under which the product ids
  // stand, separated by commas.
  const type = 'Out of Stock Products';
  expect(outOfStockIds([{ type: 'Other' }, { type, details: { [type]: 'a,b' } }])).toEqual(['a', 'b']);
  expect(outOfStockIds()).toEqual([]);
});
