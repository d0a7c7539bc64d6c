import * as SecureStore from 'expo-secure-store';
import type { Vault } from './types';
import { formerServices, withLastingKey } from './withLastingKey';

const storeOptions = (keychainService?: string): SecureStore.SecureStoreOptions => ({
  keychainService,
  // Geofence and push events wake the app while the phone is locked.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

export const vault: Vault = {
  read: (name, service) =>
    withLastingKey(service, (inUse) => SecureStore.getItemAsync(name, storeOptions(inUse))),
  async write(name, value, service) {
    // What is deleted must not come back with a key, and deleting needs none.
    if (value === null) {
      for (const former of await formerServices(service))
        await SecureStore.deleteItemAsync(name, storeOptions(former));
    }
    await withLastingKey(service, async (inUse) => {
      if (value === null) await SecureStore.deleteItemAsync(name, storeOptions(inUse));
      else await SecureStore.setItemAsync(name, value, storeOptions(inUse));
    });
  },
};
