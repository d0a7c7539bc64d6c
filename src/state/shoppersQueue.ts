import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { CommerceDataSource } from '@/commerce/types';
import { holdSession, withinSession } from '@/framework/session/session';
import { createQueue } from '@/platform/utils/createQueue';

/**
 * Gives a function that runs one task at a time on something of the shopper's, which nothing else reads or changes
 * meanwhile. The task works with the client that it is given, which stays that of the shopper whose turn it is; one that
 * asks for another turn waits forever. After a sign-out it is refused: by then the thing is the next shopper's, who hears
 * of no outcome either.
 */
export function createShoppersQueue() {
  const inTurn = createQueue();
  return <Result>(task: (client: CommerceDataSource) => Promise<Result>): Promise<Result> => {
    const checkSession = holdSession();
    const turn = inTurn(async () => {
      checkSession();
      return task(
        isDataSource(commerceDataSource) ? await commerceDataSource.forShopper() : commerceDataSource,
      );
    });
    return withinSession(turn);
  };
}
