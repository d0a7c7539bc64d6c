/*
 * Drives geofence checks, continuous tracking and the location request with staged SDK answers and
 * a fake device. The checks are judged by the actions dispatched or the geofence left in the
 * state, and the requests by the status returned and the calls made to the SDK.
 */
import { sleep } from '@/foundation/utils/sleep';
import { sendVendorEvent, stageVendorAnswer, vendorCalls } from '@/platform/vendors/recording';
import { getGeofence } from '@/state/selectors/inStore';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice, setAppState } from '@/testing/device';
import { startBackgroundTracking, startTracking } from './geofenceTracking';
import { getPermissions } from './getPermissions';

/**
 * The mall comes first so that the lookup has to pass over it, and the capitals show that tags are
 * matched in any case. Without an id only the mall is left, which means outside every store.
 */
const at = (externalId?: string) => ({
  user: { geofences: [{ tag: 'mall' }, ...(externalId ? [{ tag: 'Store-LOCATION', externalId }] : [])] },
});

test('a check finds the store, and stays silent while the shopper is outside', async () => {
  const dispatch = jest.fn();
  stageVendorAnswer('geofencing', 'trackOnce', at('0042'));
  fakeDevice.permissions.location = 'granted';
  await startTracking(dispatch, true);
  stageVendorAnswer('geofencing', 'trackOnce', at());
  await startTracking(dispatch, true);
  // The same answer is now reported, because leaving the held store 0042 is a change.
  await startTracking(dispatch, true, { externalId: '0042' });
  stageVendorAnswer('geofencing', 'trackOnce', new Error('No fix'));
  await startTracking(dispatch, true);

  // Four checks and the failure make five calls but three actions: the second was silent, and the
  // failed one was logged without rejecting.
  expect(dispatch.mock.calls.map(([{ type, value }]) => [type, value?.externalId])).toEqual([
    ['IN_STORE_GET_GEOFENCE_DONE', '0042'],
    ['IN_STORE_GET_GEOFENCE_DONE', undefined],
    ['IN_STORE_GET_GEOFENCE_FAIL', undefined],
  ]);
});

test('once the permission has lapsed, the shopper is in no store, and is not looked for', async () => {
  const { dispatch, getState } = createTestStore();
  stageVendorAnswer('geofencing', 'trackOnce', at('0042'));
  fakeDevice.permissions.location = 'granted';
  await startTracking(dispatch, true);
  expect(getGeofence(getState())?.externalId).toBe('0042');

  fakeDevice.permissions.location = 'denied';
  await startTracking(dispatch, true);
  expect(getGeofence(getState())).toBeUndefined();
  // The second check ended at the permission and never reached the SDK.
  expect(vendorCalls('geofencing', 'trackOnce')).toHaveLength(1);
});

test('tracking reports entering, changing and leaving a store, and stops once the app is in the background', async () => {
  const store = createTestStore();
  const seen: (string | undefined)[] = [];
  store.subscribe(() => seen.push(getGeofence(store.getState())?.externalId));
  fakeDevice.permissions.location = 'granted';
  startBackgroundTracking(store.dispatch, { store });
  // Tracking starts only after the permission status has resolved, so events sent before this wait
  // would have no listener.
  await sleep(0);

  // Of five events three change the state: the first undefined matches the empty start, and the
  // second '1' matches the store held.
  for (const id of [undefined, '1', '1', '2', undefined]) sendVendorEvent('geofencing', 'location', at(id));
  setAppState('background');
  // This event makes the listener stop tracking, and store 3 is never reported.
  sendVendorEvent('geofencing', 'location', at('3'));

  expect(seen).toEqual(['1', '2', undefined]);
  expect(vendorCalls('geofencing', 'stopTracking')).toHaveLength(1);
});

// The flags are the `background` arguments in order: false asks for use in front, true for all
// times. The blocked background case still calls the SDK with true, though its status is returned
// without waiting for an answer.
test.each([
  [{}, 'GRANTED_BACKGROUND', [false, true]],
  [{ location: 'blocked' }, 'DENIED', []],
  [{ location: 'granted', locationAlways: 'blocked' }, 'GRANTED_FOREGROUND_BLOCKED_BACKGROUND', [true]],
] as const)('from %j the location request ends in %s', async (settled, status, backgroundFlags) => {
  fakeDevice.permissions = { ...settled };
  expect(await getPermissions()).toBe(status);
  expect(vendorCalls('geofencing', 'requestPermissions').map(({ args }) => args[0])).toEqual(backgroundFlags);
});

test('a location request that the SDK never answers ends with its prompt, or without one', async () => {
  fakeDevice.permissions = { location: 'granted' };
  fakeDevice.permissionAnswer = 'denied';
  const ended = jest.fn();
  setAppState('inactive');
  const request = getPermissions().then(ended);
  // The check at 1000 ms finds the app inactive and sleeps again, so nothing has ended by 1200.
  // Once active, the next check at about 2000 reads the status.
  await sleep(1200);
  expect(ended).not.toHaveBeenCalled();

  setAppState('active');
  await request;
  expect(ended).toHaveBeenCalledWith('GRANTED_FOREGROUND');
});
