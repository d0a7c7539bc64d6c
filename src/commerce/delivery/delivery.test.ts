/*
 * Tests the same-day and next-day delivery rules and the pick-up option against a fake device,
 * with the geocoder and the clock replaced where a case needs it. The ZIP codes found are kept at
 * module level and outlast a single test, so the order of the tests and the places they use
 * matter.
 */
import { env } from '@/framework/env/env';
import { location } from '@/platform/location/location';
import { newYorkAddress } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { aProduct } from '@/testing/records';
import { convertBopisShipmentToCheckoutDelivery } from './convertBopisShipmentToCheckoutDelivery';
import {
  checkNddAvailabilityByCutOffTime,
  checkSDDAvailabilityForPDP,
  getInitSddZipCode,
  validateSddZipCode,
} from './sameDay';

const saved = { postalCode: '60611' };

// This also puts back the `features` that one test replaces.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it("starts from the device's place when it may and can, else from the saved address", async () => {
  expect(await getInitSddZipCode(saved)).toBe('60611');
  // Looking up the first ZIP code must not make the system ask for permission.
  expect(fakeDevice.permissionPrompts).toEqual([]);

  fakeDevice.permissions.location = 'granted';
  const geocoder = jest.spyOn(location, 'reverseGeocode').mockRejectedValueOnce(new Error('No geocoder'));
  expect(await getInitSddZipCode(saved)).toBe('60611');
  geocoder.mockResolvedValueOnce([]);
  expect(await getInitSddZipCode(saved)).toBe('60611');
  // Neither the failure nor the empty answer was remembered, so the geocoder is asked again and
  // now finds the code.
  expect(await getInitSddZipCode(saved)).toBe('10012');
});

it('waits for the geocoder once at each place, and for two seconds at most', async () => {
  fakeDevice.permissions.location = 'granted';
  // It has to be a place that has not been looked up yet, or the kept code would answer without
  // the geocoder.
  const atHome = { latitude: 40.7506, longitude: -73.9971 };
  fakeDevice.place = { ...atHome, postalCode: '10001' };
  const geocoder = jest.spyOn(location, 'reverseGeocode');
  jest.useFakeTimers();
  geocoder.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(resolve, 3000, [{ postalCode: '10001' }])),
  );
  const zipCode = getInitSddZipCode(saved);
  // The geocoder needs 3000 ms, so after 2000 ms the saved address's code is given.
  await jest.advanceTimersByTimeAsync(2000);
  expect(await zipCode).toBe('60611');
  await jest.advanceTimersByTimeAsync(1000);
  // The late answer came in after the third second and was kept, so this call is served without a
  // second lookup.
  expect(await getInitSddZipCode(saved)).toBe('10001');
  expect(geocoder).toHaveBeenCalledTimes(1);

  // Another place has no kept code, so the geocoder is asked again.
  fakeDevice.place = { latitude: 42.3493, longitude: -71.0786, postalCode: '02116' };
  expect(await getInitSddZipCode(saved)).toBe('02116');
});

it('offers same-day delivery for stock products, while the feature is on', async () => {
  // Only the plain product may pass: gift cards and both customizable kinds drop out.
  const kinds = [{}, { c_isGiftCardProduct: true }, { isCYOProduct: true }, { isUnMadeProduct: true }];
  expect(kinds.filter((kind) => checkSDDAvailabilityForPDP(aProduct(kind)))).toEqual([{}]);

  jest.replaceProperty(env.app, 'features', {});
  expect(checkSDDAvailabilityForPDP(aProduct())).toBe(false);
  expect(await getInitSddZipCode(saved)).toBeUndefined();
});

it('accepts whole ZIP codes only', () => {
  const typed = ['10001', '10001-1234', '1000', '10001-12', '10001 ', 'A0001'];
  expect(typed.filter(validateSddZipCode)).toEqual(['10001', '10001-1234']);
});

it('turns to next-day delivery from the cut-off on', () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2025, 2, 4, 17));
  // All three name 17:00 UTC, which is exactly now, so the cut-off itself already counts as
  // passed. Noon EST is five hours behind.
  const passed = ['2025-03-04T17:00:00Z', '03/04/2025 17:00', 'Tue Mar 04 12:00:00 EST 2025'];
  // The first two are one minute ahead. The others cannot be read and must not count as passed.
  const others = ['2025-03-04T17:01:00Z', '03/04/2025 5:01 PM', 'not a date', undefined];
  // Of these, the phones' own reads only the first.
  jest.spyOn(Date, 'parse').mockReturnValue(Number.NaN);
  expect([...passed, ...others].filter(checkNddAvailabilityByCutOffTime)).toEqual(passed);
});

it("shows a pick-up shipment as the store's name and address", () => {
  const flags = { gift: false, isShipToStore: true, c_ecoFriendlyShipment: false };
  // The store name is empty below, so the address's first name has to stand in for it.
  const address = { ...newYorkAddress, firstName: 'Chelsea' };
  expect(
    convertBopisShipmentToCheckoutDelivery({ id: 'bopis', address, c_storeName: '', ...flags }),
  ).toMatchObject({
    name: '245 W 17th St,\nNew York, NY 10011',
    storeName: 'Chelsea',
  });
});
