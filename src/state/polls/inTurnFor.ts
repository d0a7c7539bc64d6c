import { memoize } from 'es-toolkit/function/memoize';
import { createQueue } from '@/platform/utils/createQueue';

/** One poll's queue. A slow lookup must not undo the vote after it, nor two presses each create a response. */
export const inTurnFor = memoize((_pollId: string) => createQueue());
