/*
 * Picks the name that an item is kept under on the system at hand, with an empty name counting as
 * none.
 */
import { os } from '@/platform/device/device';
import type { SecureStorageOptions } from './types';

export const serviceName = (options: SecureStorageOptions = {}): string | undefined =>
  (os === 'ios' ? options.keychainService : options.sharedPreferencesName) || undefined;
