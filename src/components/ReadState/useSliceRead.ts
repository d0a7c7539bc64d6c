import { useCallback } from 'react';
import { logError } from '@/foundation/errors/logError';
import { useReconnection } from '@/platform/network/useReconnection';
import { useLatest } from '@/platform/utils/useLatest';
import type { APIResult } from '@/state/types';
import type { Read } from './ReadState';

/** What a slice holds, for `ReadState`. A read that failed is repeated when the connection returns. */
export function useSliceRead<Value>(
  { value, error }: Partial<APIResult<Value>> = {},
  reload: () => Promise<unknown>,
): Read<Value> {
  const latestReload = useLatest(reload);
  const refetch = useCallback(() => latestReload.current().catch(logError), [latestReload]);
  useReconnection(Boolean(error), refetch);
  return { data: value, error, refetch };
}
