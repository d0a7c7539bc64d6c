/*
 * Fetches one store by its id and dispatches the result; a failure is dispatched too, then
 * rethrown wrapped, so callers must catch it.
 */
import type { Dispatch } from 'redux';
import { wrapFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { instoreActions } from './instoreActions';

/** Loads the store that the shopper is standing in. */
export async function getStoreDetails(dispatch: Dispatch, storeId: string): Promise<void> {
  try {
    dispatch({
      type: instoreActions.getStoreDetails.done,
      value: await commerceDataSource.getMyStore(storeId),
    });
  } catch (error) {
    // The reducer compares `id` with the store it holds to choose how to record the failure.
    dispatch({ type: instoreActions.getStoreDetails.fail, error, id: storeId });
    throw wrapFailure(error);
  }
}
