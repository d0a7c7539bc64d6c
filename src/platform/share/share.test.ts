/*
 * Checks how `share` hands a link with a preview to the iOS sheet, with the sheet, the image cache
 * and the Expo Go check mocked. A dismissed sheet must resolve to `false`.
 */
import ShareSheet from 'react-native-share';

jest.unmock('./share');
jest.mock('@/platform/expoGo/isExpoGo', () => ({ isExpoGo: false }));
jest.mock('expo-image', () => ({ Image: { getCachePathAsync: async () => '/cache/polo.jpg' } }));
jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn() } }));

test('iOS’s sheet gets a link with its title and pictures, and tells whether it was shared', async () => {
  const { share } = require('./share') as typeof import('./share');
  jest.mocked(ShareSheet.open).mockResolvedValue({ success: false, message: '', dismissedAction: true });
  const url = 'https://link.example/1';
  const preview = { placeholder: 'shop://', icon: 1, image: 'https://shop.example/polo.jpg' };

  expect(await share({ url, title: 'Polo', preview })).toBe(false);
  expect(jest.mocked(ShareSheet.open).mock.calls[0]?.[0].activityItemSources).toMatchObject([
    {
      placeholderItem: { content: 'shop://' },
      item: { default: { content: url } },
      linkMetadata: { title: 'Polo', originalUrl: url, image: 'file:///cache/polo.jpg' },
    },
  ]);
});
