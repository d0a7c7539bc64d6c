/*
 * Checks the arrival text, price and same-day limit of delivery methods against a fixed clock.
 */
import { shippingMethodsNormalizer } from './shippingMethodsNormalizer';

// Months count from 0, so this is 5 March 2024, half an hour before midnight. The next day must
// still be the 6th.
beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 30), advanceTimers: true }));
afterAll(() => jest.useRealTimers());

it.each([
  ['SameDay', '03/09/2024', 'Arrives by Tue, March 05'],
  ['NextDay', undefined, 'Arrives by Wed, March 06'],
  ['Standard', '03/09/2024', 'Arrives by Sat, March 09'],
  ['Standard', '02/30/2024', '3-5 days'],
  ['Standard', 'soon', '3-5 days'],
  ['Standard', undefined, '3-5 days'],
])('%s estimated for %s reads "%s"', (id, estimate, arrivedDate) => {
  // 30 February does not exist, so that row falls back to the text estimate, as do "soon" and no
  // date.
  const method = { id, c_narvarEstDeliveryDate: estimate, c_omsEstDeliveryTime: '3-5 days' };
  expect(shippingMethodsNormalizer({ applicable_shipping_methods: [method] }).deliveries).toMatchObject([
    { arrivedDate, estDeliveryDate: estimate, price: 0 },
  ]);
});

it('reads a limit that somebody has typed as an amount', () => {
  // Parsing JSON lets texts stand where the document type may ask for numbers.
  const method = JSON.parse('{"id":"SameDay","price":"25.00","c_samedayAmountLimit":"$1,000"}');
  expect(shippingMethodsNormalizer({ applicable_shipping_methods: [method] }).deliveries).toMatchObject([
    { price: 25, sameDayAmountLimit: 1000 },
  ]);
});
