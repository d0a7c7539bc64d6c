import {
  hashKey,
  MutationCache,
  notifyManager,
  QueryCache,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { logError } from '@/foundation/errors/logError';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';

// An answer is drawn at once, and not after a timer's turn.
notifyManager.setScheduler(queueMicrotask);

const queryCache = new QueryCache({ onError: logError });

/**
 * What one screen reads from the shop. An answer holds for as long as somebody shows it, and one that failed is asked
 * for again when the connection returns.
 */
export const queryClient = new QueryClient({
  queryCache,
  mutationCache: new MutationCache({ onError: recordFailure }),
  defaultOptions: {
    // A press is answered or fails at once, too.
    mutations: { networkMode: 'always', gcTime: 0 },
    queries: {
      // The clients repeat what may be repeated.
      retry: false,
      staleTime: Number.POSITIVE_INFINITY,
      gcTime: 0,
      // The next shopper is shown nothing that this one has asked for.
      queryKeyHashFn: (key) => hashKey([getSessionId(), key]),
      // Offline, a read fails and says so. By default it would wait without an end.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: ({ state }) => (state.status === 'error' ? 'always' : false),
      // Answers hold decimals and dates, and are replaced whole.
      structuralSharing: false,
    },
  },
});

/** Gives every screen and modal the same cache of server queries. */
export function QueryProvider({ children }: PropsWithChildren) {
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
