import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { asyncAction } from '@/state/async/asyncAction';
import { bopisActions } from './bopisActions';

/** Loads the store that the customer made theirs. */
export async function getSavedStore(dispatch: Dispatch, storeId: string): Promise<void> {
  const store = commerceDataSource.getMyStore(storeId);
  await asyncAction(store, bopisActions.getSavedStore, dispatch);
}
