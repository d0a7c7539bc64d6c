import type { Dispatch } from 'redux';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { AsyncActionTypes } from './types';

/**
 * Reports an operation that is under way: its start at once (unless `silent`), then its value or
 * its failure. Settles as the operation did, once the store knows of it.
 */
export async function asyncAction<Stored, Value extends Stored>(
  operation: Promise<Value>,
  types: AsyncActionTypes<{ value: Stored }>,
  dispatch: Dispatch,
  silent = false,
): Promise<Value> {
  if (!silent) dispatch({ type: types.start });
  try {
    const value = await operation;
    dispatch({ type: types.done, value });
    return value;
  } catch (error) {
    recordFailure(error);
    dispatch({ type: types.fail, error });
    throw error;
  }
}
