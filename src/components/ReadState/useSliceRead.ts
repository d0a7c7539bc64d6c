import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useReconnection } from '@/platform/network/useReconnection';
import type { APIResult } from '@/state/types';
import type { Read } from './ReadState';

/** Places that show one slice have it read once, whichever of them asks. */
const ONE_READ = { cancelRefetch: false };

/** What a slice holds, for `ReadState`. One that could not be read is read again at the next return to where it is shown. */
export function useSliceRead<Value>(
  name: string,
  { value, error }: Partial<APIResult<Value>> = {},
  load: () => Promise<unknown>,
): Read<Value> {
  const { refetch: ask } = useQuery({
    queryKey: ['slice', name],
    queryFn: () => load().then(() => null),
    // The slice tells how it stands, whoever has read it.
    initialData: null,
    notifyOnChangeProps: [],
    refetchOnMount: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
  const refetch = useCallback(() => ask(ONE_READ), [ask]);
  useReconnection(Boolean(error), refetch);
  return { data: value, error, refetch };
}
