/*
 * Tests the real location module against a mocked expo-location. A new position never arrives
 * there, so the 10 ms limit runs out.
 */
import * as Location from 'expo-location';
import type { LocationService } from './types';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(() => new Promise(() => {})),
  getLastKnownPositionAsync: jest.fn(),
  enableNetworkProviderAsync: jest.fn(),
}));

// Every other test has a simulated place.
const { location } = jest.requireActual<{ location: LocationService }>('./location');

const MINUTE = 60_000;
const coords = { latitude: 40.7, longitude: -74 };

// Both ages miss the first lookup, which allows one minute. After the timeout the second allows an
// hour: 20 minutes passes, 24 hours does not, and the timeout's error comes through.
it.each([
  ['a rough position', 20 * MINUTE, coords],
  ['no position of yesterday', 24 * 60 * MINUTE, 'Location request timed out'],
])('gives %s when an exact one takes too long', async (_case, age, outcome) => {
  jest
    .mocked(Location.getLastKnownPositionAsync)
    .mockImplementation(async ({ maxAge = Infinity } = {}) =>
      age <= maxAge ? ({ coords } as Location.LocationObject) : null,
    );
  const position = location.getCurrentPosition({ timeout: 10, maximumAge: MINUTE });
  // A rejection becomes its message, so one expectation serves both cases.
  expect(await position.catch(({ message }) => message)).toEqual(outcome);
});

it('goes on when somebody refuses to switch the location on', async () => {
  jest.mocked(Location.enableNetworkProviderAsync).mockRejectedValue(new Error('Refused'));
  await expect(location.askToSwitchOn()).resolves.toBeUndefined();
});
