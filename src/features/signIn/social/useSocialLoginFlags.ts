import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';

/** A switch that the site preferences left in storage at launch. */
function useStoredFlag(key: AsyncStorageKeys): boolean {
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    getStorageValue(key).then((value) => setIsOn(value === 'true'), logError);
  }, [key]);

  return isOn;
}

export const useGoogleLogin = () => useStoredFlag(AsyncStorageKeys.EnableGoogleLogin);

export const useAppleLogin = () => useStoredFlag(AsyncStorageKeys.EnableAppleLogin);
