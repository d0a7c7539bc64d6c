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
  expect(await position.catch(({ message }) => message)).toEqual(outcome);
});

it.each([
  ['has it switched on for a press, however long that takes', true, coords],
  ['does not ask for what nobody has pressed for', undefined, 'Location request timed out'],
])('finds a phone whose location is off: %s', async (_case, isAsked, outcome) => {
  let isOn = false;
  jest.mocked(Location.getLastKnownPositionAsync).mockResolvedValue(null);
  jest.mocked(Location.enableNetworkProviderAsync).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    isOn = true;
  });
  jest
    .mocked(Location.getCurrentPositionAsync)
    .mockImplementation(() =>
      isOn ? Promise.resolve({ coords } as Location.LocationObject) : new Promise(() => {}),
    );
  const position = location.getCurrentPosition({ timeout: 10, maximumAge: MINUTE, isAsked });
  expect(await position.catch(({ message }) => message)).toEqual(outcome);
});
