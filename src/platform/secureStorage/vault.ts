import * as SecureStore from 'expo-secure-store';
import type { Vault } from './types';

const storeOptions = (keychainService?: string): SecureStore.SecureStoreOptions => ({
  keychainService,
  // Geofence and push events wake the app while the phone is locked.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

export const vault: Vault = {
  read: (name, service) => SecureStore.getItemAsync(name, storeOptions(service)),
  write: (name, value, service) =>
    value === null
      ? SecureStore.deleteItemAsync(name, storeOptions(service))
      : SecureStore.setItemAsync(name, value, storeOptions(service)),
};
