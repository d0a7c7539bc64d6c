/*
 * Checks the delivery rules against small made-up records: which methods an address is offered,
 * when an order is over the courier limit, and how lines are sorted by courier. The builders fill
 * in plain defaults, so each case spells out only the flags that it is about.
 */
import type { CartItem } from '@/commerce/records/cart';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { env } from '@/framework/env/env';
import { usd } from '@/testing/records';
import { exceedsSameDayLimit, getHomeOptions, groupByShipment, hasIneligibleLines } from './deliveryRules';

/**
 * The name and the date derive from the id, so an expected text such as "Arrives by SameDay" shows
 * which method was matched.
 */
const method = (id: string, rest?: Partial<ShippingDelivery>): ShippingDelivery => ({
  id,
  name: `${id} shipping`,
  arrivedDate: `Arrives by ${id}`,
  price: 0,
  bopis: false,
  ...rest,
});

const line = (itemId: string, flags?: Partial<CartItem>): CartItem => ({
  itemId,
  productId: itemId,
  title: itemId,
  handle: itemId,
  quantity: 1,
  price: usd(10),
  originalPrice: usd(10),
  ...flags,
});

const methods = [
  method('Standard'),
  method('ToStore', { bopis: true }),
  method('SameDay'),
  method('NextDay'),
];
const offeredIn = (stateCode: string) => getHomeOptions(methods, { stateCode }).map(({ id }) => id);

// Also puts back the feature setting that `jest.replaceProperty` swaps, so that the switched-off
// courier does not leak into later tests.
afterEach(() => jest.restoreAllMocks());

it('offers shipping to a store only for a restricted address', () => {
  expect(offeredIn('NY')).toEqual(['Standard', 'SameDay', 'NextDay']);
  expect(offeredIn('HI')).toContain('ToStore');
});

it('offers no courier while same-day delivery is switched off', () => {
  jest.replaceProperty(env.app.features, 'sameDayDelivery', { locale: [] });
  expect(offeredIn('NY')).toEqual(['Standard']);
});

// The limit itself is still allowed: 2000 against 2000 is not over, 2000.01 is. Without the flag
// even 5000 passes, and a limit of 0 counts as no limit.
it.each([
  [true, 2000, 2000.01, true],
  [true, 2000, 2000, false],
  [false, 2000, 5000, false],
  [true, 0, 5000, false],
])(
  'flag %s, limit %d, total %d: over the limit is %s',
  (sameDayLimitExceed, sameDayAmountLimit, total, isOver) => {
    const option = method('SameDay', { sameDayLimitExceed, sameDayAmountLimit });
    expect(exceedsSameDayLimit(option, usd(total))).toBe(isOver);
  },
);

describe('lines and couriers', () => {
  const both = line('both', { c_sameDayDelivery: true, c_nextDayDelivery: true });
  const next = line('next', { c_nextDayDelivery: true });
  // Neither line has a courier flag. If pick-up or gift-wrap lines were counted, the first check
  // below would turn true.
  const notShipped = [line('pick-up', { bopis: true }), line('boxes', { isGiftWrapProduct: true })];

  it('counts only shipped lines as ineligible', () => {
    expect(hasIneligibleLines([both, next, ...notShipped], true)).toBe(false);
    expect(hasIneligibleLines([both, next], false)).toBe(true);
  });

  // The lines go in slowest first, which proves that the order comes from the groups and not from
  // the bag. The monogram has the same-day flag and still lands in the last group, whose date is
  // found by the method's name, not its id.
  it('groups each shipped line by its fastest way, a monogram by the free method', () => {
    const monogram = line('monogram', { c_sameDayDelivery: true, c_isMonogramProduct: true });

    expect(
      groupByShipment([monogram, next, both, ...notShipped], methods, 'Standard shipping'),
    ).toMatchObject([
      { heading: 'Same Day Delivery', arrivedDate: 'Arrives by SameDay', lines: [both] },
      { heading: 'Next Day Delivery', arrivedDate: 'Arrives by NextDay', lines: [next] },
      { heading: 'Standard shipping', arrivedDate: 'Arrives by Standard', lines: [monogram] },
    ]);
  });
});
