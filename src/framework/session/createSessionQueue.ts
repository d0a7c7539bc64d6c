import { createQueue } from '@/platform/utils/createQueue';
import { holdSession, withinSession } from './session';

/**
 * Gives a function that runs one task at a time on something of the shopper's, which nothing else reads or changes
 * meanwhile. A task that asks for another turn waits forever. After a sign-out it is refused: by then the thing is the
 * next shopper's, who hears of no outcome either.
 */
export function createSessionQueue() {
  const inTurn = createQueue();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const checkSession = holdSession();
    const turn = inTurn(async () => {
      checkSession();
      return task();
    });
    return withinSession(turn);
  };
}
