/*
 * Sends the shop content, or the failure to get it, to the store through the shared async action.
 * Callers get no value.
 */
import type { Dispatch } from 'redux';
import { withPlainFailure } from '@/commerce/client/errors';
import { fetchCMSShopData } from '@/commerce/cms/fetchCMSShopData';
import { asyncAction } from '@/state/async/asyncAction';
import { cmsActions } from './cmsActions';

/** Loads the editorial blocks of the category pages. */
export async function fetchShopData(dispatch: Dispatch): Promise<void> {
  // A failure is dispatched first and then still rejects.
  await withPlainFailure(() =>
    asyncAction(fetchCMSShopData('shop'), cmsActions.fetchShopData, dispatch, {
      silent: true,
      isForEverybody: true,
    }),
  );
}
