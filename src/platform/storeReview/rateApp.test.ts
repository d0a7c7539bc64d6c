/*
 * Rates the same app twice per row with the store module mocked, then compares the sheets shown in
 * the app with the store links opened.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { fakeDevice } from '@/testing/device';
import { rateApp } from './rateApp';

jest.mock('expo-store-review', () => ({ isAvailableAsync: jest.fn(), requestReview: jest.fn() }));

test.each([
  ['once inside the app, and then in the store', true, 1, 1],
  ['in the store where it cannot do so inside the app', false, 0, 2],
])('iOS rates %s', async (_, isAvailable, sheets, visits) => {
  jest.mocked(isAvailableAsync).mockResolvedValue(isAvailable);
  // Both rows share this mock, so the first row's call would otherwise count in the second.
  jest.mocked(requestReview).mockClear();
  await rateApp('42');
  await rateApp('42');

  expect(requestReview).toHaveBeenCalledTimes(sheets);
  expect(fakeDevice.openedLinks).toEqual(
    Array(visits).fill('itms-apps://apps.apple.com/app/id42?action=write-review'),
  );
});
