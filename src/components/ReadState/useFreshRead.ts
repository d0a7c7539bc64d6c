import { useQuery } from '@tanstack/react-query';
import type { Read } from './ReadState';

/** What a slice holds, for `ReadState`, when the screen that opens has the slice loaded anew. */
export function useFreshRead<Value>(
  name: string,
  held: Value | undefined,
  load: () => Promise<unknown>,
): Read<Value> {
  const { error, refetch } = useQuery({ queryKey: [name], queryFn: () => load().then(() => null) });
  return { data: held, error, refetch };
}
