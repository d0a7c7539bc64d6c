/**
 * @os android
 */
import { waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import { device } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { vendorCalls } from '@/platform/vendors/recording';
import { fakeDevice, setAppState } from '@/testing/device';
import { asyncOpenSettings } from './asyncOpenSettings';
import { hasCameraPermission, requestCameraPermission } from './camera';
import { checkAndAskForReadExternalDataPermission, checkPermissionForScreenshot } from './files';
import { requestLocationPermission } from './location';
import { hasNotificationPermission, requestNotificationPermission } from './notifications';
import { checkAndAskForIOSTracking, checkIOSTrackingPermission } from './tracking';

// Replaced properties such as `device.apiLevel` would otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Plays a trip to the settings and back. The change has to come before "active", since that status
 * ends the wait and the permission is then checked again.
 */
async function visitSettings(change = () => {}) {
  await waitFor(() => expect(fakeDevice.settingsOpened).toBe(1));
  setAppState('background');
  change();
  setAppState('active');
}

// Limited already counts as allowed, so it brings no prompt.
test.each<[PermissionStatus, boolean, string[]]>([
  ['limited', true, []],
  ['denied', true, ['location']],
])('location that is %s gives %s after the prompts %j', async (status, isAllowed, prompts) => {
  fakeDevice.permissions.location = status;
  expect(await requestLocationPermission()).toBe(isAllowed);
  expect(fakeDevice.permissionPrompts).toEqual(prompts);
});

// The result comes from the fresh check after the return, not from the blocked answer before it.
test.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['blocked', false],
])('blocked location that is %s after the settings gives %s', async (status, isAllowed) => {
  fakeDevice.permissions.location = 'blocked';
  // Not awaited here: the promise settles only after the visit below has brought the app back.
  const answer = requestLocationPermission();
  await visitSettings(() => {
    fakeDevice.permissions.location = status;
  });
  expect(await answer).toBe(isAllowed);
});

// The check says blocked but the request says granted. The answer wins, so the settings stay
// closed.
test.each([requestLocationPermission, requestCameraPermission])(
  'what the phone only calls blocked is asked for: %p',
  async (ask) => {
    Object.assign(fakeDevice.permissions, { location: 'blocked', camera: 'blocked' });
    jest.spyOn(permissions, 'request').mockResolvedValue('granted');
    expect([await ask(), fakeDevice.settingsOpened]).toEqual([true, 0]);
  },
);

test('only a return from the background ends the wait for the settings', async () => {
  const done = jest.fn();
  const waiting = asyncOpenSettings().then(done);
  // This "active" follows "inactive" and not "background", so the wait goes on.
  setAppState('inactive');
  setAppState('active');
  await waitFor(() => expect(fakeDevice.settingsOpened).toBe(1));
  expect(done).not.toHaveBeenCalled();

  // The settings are open already, so the helper's count of 1 holds and only the trip itself is
  // added.
  await visitSettings();
  await waiting;
  expect(done).toHaveBeenCalledWith('Done');
});

// With no settings to return from, the opener's rejection is the only thing that can end the wait.
test('settings that cannot open do not leave the caller waiting', async () => {
  await expect(asyncOpenSettings(() => Promise.reject(new Error('No settings')))).rejects.toThrow(
    'No settings',
  );
});

test('a blocked camera leads to no settings, and a limited one does not count as had', async () => {
  fakeDevice.permissions.camera = 'blocked';
  // Unlike the location, a camera that is still blocked after the request gives false without a
  // detour.
  expect(await requestCameraPermission()).toBe(false);
  expect(fakeDevice.settingsOpened).toBe(0);

  fakeDevice.permissions.camera = 'limited';
  // The request goes by `isAllowed`, the check by "granted" alone, hence true and false for the
  // same status.
  expect([await requestCameraPermission(), await hasCameraPermission()]).toEqual([true, false]);
});

describe('notifications', () => {
  const requests = () => vendorCalls(undefined, 'requestPushPermission');
  const REGISTERED = [{ args: [{ alert: true, badge: true, sound: true, provisional: false }] }];

  test('are asked for through the settings once blocked, and then registered by the messaging SDK', async () => {
    fakeDevice.permissions.notifications = 'granted';
    await requestNotificationPermission();
    // A permission that is there already returns early, before the messaging SDK is reached.
    expect(requests()).toEqual([]);

    fakeDevice.permissions.notifications = 'blocked';
    const allow = () => {
      fakeDevice.permissions.notifications = 'granted';
    };
    // The two must run side by side: the request waits for the return to the app, and the visit
    // waits for the settings to open.
    await Promise.all([requestNotificationPermission(), visitSettings(allow)]);
    expect(requests()).toMatchObject(REGISTERED);
  });

  test.each([
    ['granted', REGISTERED],
    ['denied', []],
  ] as const)('are waited for until they are %s, and asked for once', async (answer, registered) => {
    // Keeps the resolver of the mocked request, so that the test decides when the prompt is
    // answered.
    let settle = (_: PermissionStatus) => {};
    jest.spyOn(permissions, 'request').mockReturnValueOnce(
      new Promise((resolve) => {
        settle = resolve;
      }),
    );
    const goOn = jest.fn();
    const asked = requestNotificationPermission().then(goOn);
    await waitFor(() => expect(permissions.request).toHaveBeenCalled());
    // Gives settled promises the time to run their callbacks; without it, `goOn` could be uncalled
    // merely because it was too early.
    await new Promise(setImmediate);
    expect(goOn).not.toHaveBeenCalled();

    // Set before the answer is given, because the permission is checked once more afterwards, and
    // that check decides whether the SDK registers.
    fakeDevice.permissions.notifications = answer;
    settle(answer);
    await asked;
    expect(requests()).toMatchObject(registered);
    expect(fakeDevice.settingsOpened).toBe(0);
  });
});

// Level 34 needs no permission, as 34 < 34 is false. Level 33 reaches the limit for the pictures'
// own permission, and 32 falls back to the storage one.
test.each([
  [34, []],
  [33, ['readMediaImages']],
  [32, ['readStorage']],
])('screenshots at API level %i ask for %j', async (apiLevel, prompts) => {
  jest.replaceProperty(device, 'apiLevel', apiLevel);
  expect(await checkPermissionForScreenshot()).toBe(true);
  expect(fakeDevice.permissionPrompts).toEqual(prompts);
});

test('a refused screenshot permission is not asked for again, only where to allow it is said, and it counts once it is given', async () => {
  jest.replaceProperty(device, 'apiLevel', 33);
  const toast = jest.spyOn(Notification, 'showToast').mockReturnValue(undefined);
  fakeDevice.permissionAnswer = 'denied';
  // The first call prompts, stores that it asked and shows the toast. The second finds the stored
  // mark and gives false with neither.
  expect([await checkPermissionForScreenshot(), await checkPermissionForScreenshot()]).toEqual([
    false,
    false,
  ]);
  expect(fakeDevice.permissionPrompts).toHaveLength(1);
  expect(toast.mock.calls).toEqual([[expect.stringContaining('in the settings of your phone')]]);

  // The status is read before the stored mark, so a later grant counts although the mark is still
  // set.
  fakeDevice.permissions.readMediaImages = 'granted';
  expect(await checkPermissionForScreenshot()).toBe(true);
});

test('a build without the screenshot permission neither asks for it nor points to the settings', async () => {
  jest.replaceProperty(device, 'apiLevel', 33);
  const toast = jest.spyOn(Notification, 'showToast').mockReturnValue(undefined);
  // "unavailable" returns before the mark is written and before the toast.
  fakeDevice.permissions.readMediaImages = 'unavailable';
  expect(await checkPermissionForScreenshot()).toBe(false);
  expect(fakeDevice.permissionPrompts).toEqual([]);
  expect(toast).not.toHaveBeenCalled();
});

test('downloads need both storage permissions, and Android is never asked about tracking', async () => {
  // Reading is granted at its prompt; the blocked writing is then refused without one, so only
  // `readStorage` is listed.
  fakeDevice.permissions.writeStorage = 'blocked';
  checkAndAskForIOSTracking();
  expect(await checkAndAskForReadExternalDataPermission()).toBe(false);
  expect(fakeDevice.permissionPrompts).toEqual(['readStorage']);
});

test.each([
  hasNotificationPermission,
  requestLocationPermission,
  requestCameraPermission,
  checkIOSTrackingPermission,
])('a failing permission service gives false: %p', async (ask) => {
  // The check is the first step of all four, so its rejection is what each has to turn into false.
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('Service is down'));
  expect(await ask()).toBe(false);
});
