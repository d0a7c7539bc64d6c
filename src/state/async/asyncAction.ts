import type { Dispatch } from 'redux';
import { getSessionId, withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { AsyncActionTypes, StoreAction } from './types';

interface AsyncActionOptions {
  /** The start is not reported. */
  silent?: boolean;
  /** The value says nothing of the shopper who asked, as a product or the shop's content. */
  isForEverybody?: boolean;
  about?: StoreAction['about'];
}

/**
 * Reports an operation that is under way: its start at once, then its value or its failure. Settles as the operation
 * did, once the store knows of it. What arrives after the shopper's session has ended is reported to nobody, and rejects.
 */
export async function asyncAction<Stored, Value extends Stored>(
  operation: Promise<Value>,
  types: AsyncActionTypes<{ value: Stored }>,
  dispatch: Dispatch,
  { silent, isForEverybody, about }: AsyncActionOptions = {},
): Promise<Value> {
  const asking = getSessionId();
  if (!silent) dispatch({ type: types.start });
  try {
    const value = await (isForEverybody ? operation : withinSession(operation));
    dispatch({ type: types.done, value, ...(about && { about }) });
    return value;
  } catch (error) {
    recordFailure(error);
    if (isForEverybody || getSessionId() === asking) dispatch({ type: types.fail, error });
    throw error;
  }
}
