import { isAvailableAsync, requestReview } from 'expo-store-review';
import { fakeDevice } from '@/testing/device';
import { rateApp } from './rateApp';

jest.mock('expo-store-review', () => ({ isAvailableAsync: jest.fn(), requestReview: jest.fn() }));

test('iOS rates inside the app, and in the store where it cannot', async () => {
  jest.mocked(isAvailableAsync).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await rateApp('42');
  await rateApp('42');

  expect(requestReview).toHaveBeenCalledTimes(1);
  expect(fakeDevice.openedLinks).toEqual(['itms-apps://apps.apple.com/app/id42?action=write-review']);
});
