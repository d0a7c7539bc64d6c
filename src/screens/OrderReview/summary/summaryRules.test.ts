/*
 * Checks the arithmetic of the order's money rows and the rules for delivery dates, addresses and
 * gift card dates. Each group is a table of cases that runs through the real functions, with small
 * records built for the purpose. The expected prices are compared as formatted text.
 */
import type { PlacedOrder, PlacedOrderShipment } from '@/commerce/records/order';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { anOrder, anOrderLine, usd } from '@/testing/records';
import { getPriceItems } from './getPriceItems';
import { formatGiftDeliveryDate, getEstDeliveryDate, stitchTogetherAddress } from './shipmentRules';

describe('the totals', () => {
  // The three amounts are the list price, the price after the line's own reduction and what is
  // charged after the order's promotions.
  const line = (list: number, reduced: number, charged: number) =>
    anOrderLine({ originalPrice: usd(list), price: usd(reduced), totalPrice: usd(charged) });
  // The reduction is stored as a negative amount, and getPriceItems takes its absolute value. The
  // list price of a box is 5 in each case.
  const giftBox = (totalPrice: number, off: number) => ({
    ...line(5, totalPrice, totalPrice),
    isGiftWrapProduct: true,
    promotions: [{ id: 'box', price: usd(-off) }],
  });
  // This promotion does not make a box free by itself. The flag isFreeGiftBoxing has to be true as
  // well, which is what sets the second and third box cases apart from the first.
  const promos = [{ id: 'box', code: '', valid: true, isGiftBoxPromo: true, value: usd(-5) }];

  // In the sale case the list prices give 168 + 0.30 = 168.30. The discounts are 48.01 off the
  // list price, 12.00 from the order's promotion and 0.10 on the second line, together 60.11.
  test.each<[string, Partial<PlacedOrder>, boolean, string[]]>([
    ['no reductions', { productItems: [line(30, 30, 30)] }, false, ['$30.00', '$0.00']],
    [
      'a sale price and an order promotion',
      { productItems: [line(168, 119.99, 107.99), line(0.3, 0.3, 0.2)] },
      false,
      ['$168.30', '$60.11'],
    ],
    [
      'a free box',
      { promos, productItems: [line(30, 30, 30), giftBox(5, 5)] },
      true,
      ['$30.00', 'FREE', '$0.00'],
    ],
    [
      'a box given by promotion',
      { promos, productItems: [line(30, 30, 30), giftBox(5, 5)] },
      false,
      ['$30.00', '$5.00', '$5.00'],
    ],
    [
      'a reduced box',
      { promos, productItems: [line(30, 30, 30), giftBox(3.5, 1.5)] },
      false,
      ['$30.00', '$5.00', '$1.50'],
    ],
  ])('with %s', (_, order, isFreeGiftBoxing, expected) => {
    // Cuts off the last three rows, so that the subtotal, any gift box and the discounts remain. A
    // value that is already text, such as FREE, is compared as it is.
    const aboveShipping = getPriceItems(anOrder(order), isFreeGiftBoxing).slice(0, -3);
    expect(
      aboveShipping.map(({ value }) => (typeof value === 'string' ? value : getStringPrice(value))),
    ).toEqual(expected);
  });
});

// The promised date wins in the first row only. After that come a date without its leading zeros,
// an order with no courier, and a shipment that goes by courier itself.
test.each([
  ['Standard', true, '03/05/2027', '03/05/2027'],
  ['Standard', true, '3/5/2027', 'its own'],
  ['Standard', false, '03/05/2027', 'its own'],
  ['SameDay', true, '03/05/2027', 'its own'],
])(
  'a %s shipment (courier in the order: %s) promised for %s arrives on %s',
  (id, courier, promised, expected) => {
    const shipment: PlacedOrderShipment = {
      id: 'me',
      gift: false,
      shippingMethod: { id, name: id, shippingPromotions: [] },
      estDelivery: 'its own',
    };
    const option = { id, name: id, price: 0, bopis: false, estDeliveryDate: promised };
    expect(getEstDeliveryDate(shipment, courier, [option])).toBe(expected);
  },
);

// The state is printed only together with a postal code, so the second case ends at the city.
test.each([
  [{ address2: 'Apt 4', postalCode: '10011' }, '1 Main St,\nApt 4\nNew York, NY 10011'],
  [{}, '1 Main St\nNew York'],
])('an address with %j', (rest, expected) => {
  expect(stitchTogetherAddress({ address1: '1 Main St', city: 'New York', stateCode: 'NY', ...rest })).toBe(
    expected,
  );
});

test.each([
  ['03/05/2027', 'March 5, 2027'],
  ['2027-03-05', 'March 5, 2027'],
  ['02/31/2027', undefined],
  [undefined, undefined],
])('the gift card date %s reads %s', (text, expected) => {
  expect(formatGiftDeliveryDate(text)).toBe(expected);
});
