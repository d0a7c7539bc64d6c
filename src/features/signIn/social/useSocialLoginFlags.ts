/*
 * Tells whether the Google and Apple sign-ins are switched on, with one cached query per storage
 * key; a flag is false until its read succeeds, and for any stored value but the exact text
 * 'true'.
 */
import { useQuery } from '@tanstack/react-query';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';

/** A switch that the site preferences left in storage at launch. */
const useStoredFlag = (key: AsyncStorageKeys) =>
  useQuery({ queryKey: ['storedFlag', key], queryFn: async () => (await getStorageValue(key)) === 'true' })
    .data ?? false;

export const useGoogleLogin = () => useStoredFlag(AsyncStorageKeys.EnableGoogleLogin);

export const useAppleLogin = () => useStoredFlag(AsyncStorageKeys.EnableAppleLogin);
