import { recordFailure } from '@/platform/failures/recordFailure';
import { createQueue } from '@/platform/utils/createQueue';
import { holdSession, onSessionEnd, withinSession } from './session';

/**
 * Gives a function that runs one task at a time on something of the shopper's, which nothing else reads or changes
 * meanwhile. A task that asks for another turn waits forever, of which the developer menu tells. After a sign-out it is
 * refused: by then the thing is the next shopper's, who hears of no outcome either.
 */
export function createSessionQueue() {
  let inTurn = createQueue();
  // The next shopper has a thing of their own, and waits for none of the member's requests.
  onSessionEnd(() => {
    inTurn = createQueue();
  });
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const checkSession = holdSession();
    const turn = inTurn(async () => {
      checkSession();
      const alarm = setTimeout(() => recordFailure(new Error('A turn has taken a minute')), 60_000);
      return task().finally(() => clearTimeout(alarm));
    });
    return withinSession(turn);
  };
}
