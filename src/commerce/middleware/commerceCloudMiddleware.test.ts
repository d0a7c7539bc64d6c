/*
 * Checks the finished records for categories, orders and shipping methods. Each test runs both
 * stages on one document: `DemandwareNormalizer` makes the first record, and the middleware
 * completes it from that record and the same document. The documents hold only the members that a
 * case needs, so the tests also show that the rest may be absent.
 */
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { CategoryDocument } from '@/commerce/wire/category';
import type { OrderDocument } from '@/commerce/wire/order';
import { commerceCloudMiddleware as middleware } from './commerceCloudMiddleware';

const category = (attributes: Partial<CategoryDocument>) => {
  const document = { id: 'men', ...attributes };
  return middleware.fetchCategory(document, DemandwareNormalizer.category(document));
};

it('shows only a category’s public menu children', () => {
  const categories = [
    { id: 'a', c_showInMenu: true },
    { id: 'b' },
    { id: 'c', c_showInMenu: true, c_Private: true },
  ];
  // "b" lacks the menu flag and "c" is private. `toMatchObject` also compares the length of an
  // array, so an extra child would fail here.
  expect(category({ categories }).categories).toMatchObject([{ id: 'a' }]);
});

it('reads a category’s hand-typed attributes, and survives broken ones', () => {
  const params = {
    cgid: 'linen',
    srule: 'new',
    prefn1: 'brand',
    prefv1: 'A|B',
    prefn2: 'isNew',
    prefv2: true,
  };
  // "A|B" stays one value, and the boolean `true` becomes the text "true".
  expect(category({ c_mobileAlternativeURL: JSON.stringify(params) }).alternativeQuery).toEqual({
    categoryId: 'linen',
    sortBy: 'new',
    refinements: { brand: ['A|B'], isNew: ['true'] },
  });
  // This would list the whole shop.
  expect(category({ c_mobileAlternativeURL: '{}' }).alternativeQuery).toBeUndefined();
  // Text that is not JSON costs only its own attribute. `hidden` needs the boolean, so the text
  // "true" does not hide the category.
  expect(
    category({
      c_mobileAlternativeURL: '{',
      c_enableQuickFilterForMobile: true,
      c_quickFilterTypeForMobile: '{',
      c_isNotmobileAppCategory: 'true',
    }),
  ).toMatchObject({ alternativeQuery: undefined, quickFilterAttr: undefined, hidden: false });
});

it('prices an order’s lines in decimals, and dates its shipments', () => {
  // Months count from 0, so this is 5 March 2024. The clock has to stand still while the order is
  // finished, because the same-day and next-day dates are counted from the current time.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 12) });
  const document: OrderDocument = {
    product_items: [
      {
        quantity: 1,
        price: 100.1,
        price_after_item_discount: 70.2,
        c_defaultEDDShippingMethod: 'BOPIS_Method',
      },
      { quantity: 1, price: 20, price_after_item_discount: 0, price_after_order_discount: 0 },
    ],
    order_price_adjustments: [{ coupon_code: 'SAVE', price: -5 }],
    shipments: [
      { shipping_method: { id: 'SameDay' } },
      { shipping_method: { id: 'NextDay' } },
      { shipping_method: { id: 'Standard' }, c_shippingMethodEdd: '3/12/2024' },
    ],
  };
  const order = middleware.submitOrder(document, DemandwareNormalizer.order(document, 'USD'));
  jest.useRealTimers();

  const [line, freeLine] = order.productItems;
  // Plain floating-point subtraction of 70.2 from 100.1 gives slightly less than 29.9, so the last
  // amount shows that decimals are used.
  expect(
    [line?.price, line?.originalPrice, line?.discountPrice].map((money) => money?.value.toString()),
  ).toEqual(['70.2', '100.1', '29.9']);
  // A price of 0 is an amount like any other and must not fall back to the 20 of the line.
  expect([freeLine?.price, freeLine?.totalPrice].map((money) => money?.value.toString())).toEqual(['0', '0']);
  expect(line?.shipmentId).toBe('bopis');
  expect(order.shipments.map(({ estDelivery }) => estDelivery)).toEqual([
    '3/5/2024',
    '3/6/2024',
    '3/12/2024',
  ]);
  // The only price adjustment here is the -5 of the coupon "SAVE", and it is expected to give no
  // promo.
  expect(order.promos).toEqual([]);
});

it('sorts shipping methods by price, keeping free ones and dropping unpriced ones', () => {
  const answer = {
    applicable_shipping_methods: [{ id: 'fast', price: 10 }, { id: 'free', price: 0 }, { id: 'none' }],
  };
  const methods = DemandwareNormalizer.shippingMethodResponse(answer, 'USD');
  const sorted = methods && middleware.fetchShippingMethods(answer, methods);
  // The free method's price is an object that holds zero, so it passes the check that drops
  // "none", which has no price at all.
  expect(sorted?.shippingMethods.map(({ id }) => id)).toEqual(['free', 'fast']);
});
