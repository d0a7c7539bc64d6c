import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

/** The device's plain key-value store. Secrets belong in `secureStorage`. */
export const storage: KeyValueStore = AsyncStorage;
