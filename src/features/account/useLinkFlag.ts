/*
 * Reads a stored flag through the query cache and reads it again whenever the navigator reports an
 * event, because a write to storage does not by itself refresh the query.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** Whether a link has left that flag in storage, before it navigated, and what takes it back. */
export function useLinkFlag(flag: AsyncStorageKeys): [isRaised: boolean, lower: () => void] {
  const navigator = useNavigator();
  const client = useQueryClient();
  const queryKey = ['linkFlag', flag];
  const { data: isRaised = false, refetch } = useQuery({
    queryKey,
    queryFn: async () => Boolean(await getStorageValue(flag)),
  });
  useEffect(() => navigator.listen(() => void refetch()), [navigator, refetch]);

  function lower() {
    // Setting the cache first lowers the flag for its readers at once, without waiting for
    // storage.
    client.setQueryData(queryKey, false);
    void setStorageValue(flag, '');
  }
  return [isRaised, lower];
}
