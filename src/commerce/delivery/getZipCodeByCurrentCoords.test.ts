/*
 * Checks how long the device is given to find its position, with and without a press.
 */
import { location } from '@/platform/location/location';
import { getZipCodeByCurrentCoords, PRESSED_POSITION } from './getZipCodeByCurrentCoords';

test('a press waits longer, but only for a device without any position', async () => {
  const find = jest.spyOn(location, 'getCurrentPosition').mockRejectedValueOnce(new Error('No fix'));
  expect(await getZipCodeByCurrentCoords()).toBeNull();

  const coords = { latitude: 40.7, longitude: -74 };
  find.mockClear().mockRejectedValueOnce(new Error('No fix')).mockResolvedValue(coords);
  for (const _press of [1, 2]) expect(await getZipCodeByCurrentCoords(PRESSED_POSITION)).toBe('10012');
  // The first press fails within 1000 ms and tries again with 10,000. The second finds a position
  // at the first try.
  expect(find.mock.calls.map(([{ timeout }]) => timeout)).toEqual([1000, 10_000, 1000]);
});
