import * as SecureStore from 'expo-secure-store';
import { serviceName } from './serviceName';
import type { SecureStorage, SecureStorageOptions } from './types';

const storeOptions = (options?: SecureStorageOptions): SecureStore.SecureStoreOptions => ({
  keychainService: serviceName(options),
  // Geofence and push events wake the app while the phone is locked.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

export const secureStorage: SecureStorage = {
  getItem: (name, options) => SecureStore.getItemAsync(name, storeOptions(options)),
  setItem: (name, value, options) => SecureStore.setItemAsync(name, value, storeOptions(options)),
  deleteItem: (name, options) => SecureStore.deleteItemAsync(name, storeOptions(options)),
};
