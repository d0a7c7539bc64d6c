import AsyncStorage from '@react-native-async-storage/async-storage';
import { os } from '@/platform/device/device';
import type { KeyValueStore } from './types';

/** Android hands a database's rows over in pieces of 2 MB. A longer one can be written, but never read again. */
const MAX_ANDROID_LENGTH = 2_000_000;

/** The device's plain key-value store. Secrets belong in `secureStorage`. */
export const storage: KeyValueStore = {
  ...AsyncStorage,
  async setItem(key, value) {
    if (os === 'android' && value.length > MAX_ANDROID_LENGTH) throw new Error(`"${key}" has grown too long`);
    await AsyncStorage.setItem(key, value);
  },
};
