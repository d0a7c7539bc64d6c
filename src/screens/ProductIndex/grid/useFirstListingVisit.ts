/*
 * Reads a stored flag when the component mounts. If it is not set, the hook turns true for as long
 * as the component stays mounted, and the flag is stored for later mounts.
 */
import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';

/** True on the first listing that this device shows. */
export function useFirstListingVisit(): boolean {
  // Stays false until storage has answered, and also if the read fails.
  const [isFirst, setIsFirst] = useState(false);
  useEffect(() => {
    getStorageValue(AsyncStorageKeys.HasViewedPlpOnce)
      .then((hasViewed) => {
        if (hasViewed === 'true') return;
        setIsFirst(true);
        return setStorageValue(AsyncStorageKeys.HasViewedPlpOnce, true);
      })
      .catch(logError);
  }, []);
  return isFirst;
}
