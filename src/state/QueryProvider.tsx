import {
  hashKey,
  MutationCache,
  notifyManager,
  type Query,
  QueryCache,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import { type PropsWithChildren, useState } from 'react';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { usePlace } from '@/platform/navigation/InViewContext';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { returns } from '@/platform/network/returns';

// An answer is drawn at once, and not after a timer's turn.
notifyManager.setScheduler(queueMicrotask);

const queryCache = new QueryCache({ onError: recordFailure });

const mutationCache = new MutationCache({ onError: recordFailure });

export const startedAt = Date.now();

const HALF_AN_HOUR = 30 * 60_000;

export const isLongAgo = (time: number) => Date.now() - time >= HALF_AN_HOUR;

const isOld = ({ state }: Query) => isLongAgo(state.dataUpdatedAt || state.errorUpdatedAt);

/**
 * What one screen reads from the shop. An answer holds for as long as somebody shows it. At a return, what is in view is
 * read again if it is half an hour old, or could not be read.
 */
const createClient = (isInView: () => boolean) =>
  new QueryClient({
    queryCache,
    mutationCache,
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
        refetchOnMount: (query) => (isInView() && isOld(query) ? 'always' : true),
        refetchOnWindowFocus: (query) => isInView() && isOld(query) && 'always',
        refetchOnReconnect: ({ state }) => isInView() && state.status === 'error' && 'always',
        // Answers hold decimals and dates, and are replaced whole.
        structuralSharing: false,
      },
    },
  });

function readAgain() {
  // The library's two occasions, of which queries can opt out: for what has failed, and for what is old.
  queryCache.onOnline();
  queryCache.onFocus();
}

/** What was asked before a return can still fail for what was the matter then. */
function followUp() {
  for (const query of queryCache.findAll({ fetchStatus: 'fetching' }))
    query.promise?.catch(() => query.onOnline());
}

returns.subscribe(followUp);

/** Gives every screen and modal the same cache of server queries. A part of a screen that hides its own pages does so again. */
export function QueryProvider({ children }: PropsWithChildren) {
  const { isInView } = usePlace();
  const [client] = useState(() => createClient(isInView));
  useWhileInView(true, () => {
    readAgain();
    return returns.subscribe(readAgain);
  });

  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

/** @internal For tests, which start without an answer. */
export function forgetAnswers(): void {
  queryCache.clear();
  mutationCache.clear();
}
