import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { identityOf } from '@/foundation/utils/identityOf';
import { doNothing } from '@/foundation/utils/noop';
import { useReconnection } from '@/platform/network/useReconnection';
import { useLatest } from '@/platform/utils/useLatest';
import type { APIResult } from '@/state/types';
import type { Read } from './ReadState';

/** What a slice holds, for `ReadState`. One that could not be read is read again at the next return to where it is shown. */
export function useSliceRead<Value>(
  name: string,
  { value, error }: Partial<APIResult<Value>> = {},
  load: () => Promise<unknown>,
): Read<Value> {
  const client = useQueryClient();
  const latest = useLatest({ load, failure: error instanceof Error && identityOf(error) });
  // Places that show one slice have it read once, whichever of them asks. The slice tells how it went, and of a failure before
  // the read has ended: what is asked for that is another read.
  const refetch = useCallback(
    () =>
      client
        .query({
          queryKey: ['slice', name, latest.current.failure],
          queryFn: () => latest.current.load().then(() => null),
          staleTime: 0,
        })
        .catch(doNothing),
    [client, name, latest],
  );
  useReconnection(Boolean(error), refetch);
  return { data: value, error, refetch };
}
