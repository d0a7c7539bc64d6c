/**
 * @os android
 */
import type { Permissions } from './types';

/**
 * Jest lifts the mock factories above the imports and lets them use outside variables only if the
 * names begin with `mock`.
 */
const mockConfig = {
  android: {
    permissions: ['android.permission.ACCESS_BACKGROUND_LOCATION'],
    blockedPermissions: ['android.permission.READ_MEDIA_IMAGES'],
  },
};
const mockAsk = jest.fn(async () => {
  // Makes the empty case fail if the library is asked at all: "unavailable" has to be answered
  // without a call.
  if (mockConfig.android.permissions.length === 0) throw new Error('No permission in the manifest');
  return { granted: false, canAskAgain: true };
});

jest.mock('@/platform/expoGo/isExpoGo', () => ({ isExpoGo: false }));
jest.mock('expo-constants', () => ({ expoConfig: mockConfig }));
jest.mock('expo-location', () => ({
  getBackgroundPermissionsAsync: mockAsk,
  requestBackgroundPermissionsAsync: mockAsk,
}));
jest.mock('expo-notifications', () => ({}));

// Every other test has a simulated phone's.
const { permissions } = jest.requireActual<{ permissions: Permissions }>('./permissions');

it.each([
  ['denied', ['android.permission.ACCESS_BACKGROUND_LOCATION']],
  ['unavailable', []],
])('calls background location %s in a build that declares %j', async (status, declared) => {
  // The manifest's list is looked up at each call, so replacing it on the shared object is enough
  // and the module need not be loaded again.
  mockConfig.android.permissions = declared;
  expect(await permissions.check('locationAlways')).toBe(status);
  expect(await permissions.request('locationAlways')).toBe(status);
});

it('calls what a build blocks unavailable, where Android would call it refused', async () => {
  // Blocked in the config above, so the answer comes without asking Android.
  expect(await permissions.check('readMediaImages')).toBe('unavailable');
  expect(await permissions.request('readMediaImages')).toBe('unavailable');
});
