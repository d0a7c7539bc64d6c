import { useQuery } from '@tanstack/react-query';
import { identityOf } from '@/foundation/utils/identityOf';

/** Has what no query holds age as a query's answer does: once it is old and in view, `readAgain` is called. */
export function useReadAgain(held: object, readAgain: () => Promise<unknown>): void {
  useQuery({
    queryKey: ['readAgain', identityOf(held)],
    queryFn: () => readAgain().then(() => null),
    initialData: null,
    // Whoever holds it draws it.
    notifyOnChangeProps: [],
  });
}
