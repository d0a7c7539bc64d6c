/**
 * @os android
 */

import { screen, waitFor } from '@testing-library/react-native';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { getStoreId } from '@/state/selectors/inStore';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { startWholeApp } from '@/testing/startWholeApp';
import { adobeHits, callsTo, sentTo } from '@/testing/vendors';

const screenViews = () => adobeHits().filter(({ type }) => type === 'trackState');
/**
 * The geofence carries "0042" while the state is expected to hold "42", so this also covers the
 * dropping of leading zeros.
 */
const IN_A_STORE = { user: { geofences: [{ tag: 'location', externalId: '0042' }] } };

test('the opt-in pages ask and report, the location page looks for a store, and the last page ends the first run', async () => {
  stageVendorAnswer('geofencing', 'trackOnce', IN_A_STORE);
  const { store } = await startWholeApp({ firstRun: true });

  await pressWhenShown('Start');
  await pressWhenShown('Next');
  // The last page is still ahead here, so the key must be absent. This shows that reaching the
  // fourth page writes it, and no earlier press.
  expect(fakeDevice.storage.has('FTUE')).toBe(false);
  await pressWhenShown('Next');

  await waitFor(() => expect(fakeDevice.storage.get('FTUE')).toBe('true'));
  expect(fakeDevice.permissionPrompts).toEqual(['notifications', 'location', 'locationAlways']);
  expect(getStoreId(store.getState())).toBe('42');
  // Four pages give three views: the home tab's own and the two opt-in reports. The last page
  // sends none.
  expect(screenViews().map(({ name }) => name)).toEqual([
    'welcomepage',
    'notificationsoptin',
    'locationoptin',
  ]);
});

test('a later start shows no onboarding, repeats the push request and hands over the install referrer', async () => {
  await startWholeApp();

  // The query returns null where getByRole would throw, as a check for absence needs.
  expect(screen.queryByRole('button', { name: 'Start' })).toBeNull();
  expect(sentTo('braze', 'requestPushPermission')).toHaveLength(1);
  // Only the last two calls are compared, and their order matters: the data is handed over before
  // the connection closes.
  expect(callsTo('installReferrer').slice(-2)).toEqual([
    ['getTrackerData', expect.stringContaining('utm_source')],
    ['closeConnection'],
  ]);
});
