/** @os android */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

// Only `setItem` is mocked, as the test calls nothing else.
jest.mock('@react-native-async-storage/async-storage', () => ({ setItem: jest.fn() }));

// Every other test has its storage in memory.
const { storage } = jest.requireActual<{ storage: KeyValueStore }>('./storage');

it('keeps the last good value in place of one that Android could not read back', async () => {
  await storage.setItem('list', 'short');
  // 2 ** 21 is 2,097,152 characters, above the limit of 2,000,000, so this write is refused before
  // it reaches AsyncStorage and the single call counted is the first one.
  await expect(storage.setItem('list', 'x'.repeat(2 ** 21))).rejects.toThrow('too long');
  expect(AsyncStorage.setItem).toHaveBeenCalledTimes(1);
});
