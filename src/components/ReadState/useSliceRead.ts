import { logError } from '@/foundation/errors/logError';
import { useReconnection } from '@/platform/network/useReconnection';
import type { APIResult } from '@/state/types';
import type { Read } from './ReadState';

/** What a slice holds, for `ReadState`. A read that failed is repeated when the connection returns. */
export function useSliceRead<Value>(
  { value, error }: Partial<APIResult<Value>> = {},
  reload: () => Promise<unknown>,
): Read<Value> {
  const refetch = () => reload().catch(logError);
  useReconnection(Boolean(error), refetch);
  return { data: value, error, refetch };
}
