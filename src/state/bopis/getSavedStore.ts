import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import { bopisActions } from './bopisActions';

/** Loads the store that an account names, if it names one. Never rejects. */
export async function getSavedStore(dispatch: Dispatch, storeId?: string): Promise<void> {
  if (!storeId) return;
  const store = commerceDataSource.getMyStore(storeId);
  await asyncAction(store, bopisActions.getSavedStore, dispatch).catch(recordFailure);
}
