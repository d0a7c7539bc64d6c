import type { Dispatch } from 'redux';
import { fetchCMSShopData } from '@/analytics/cms/fetchCMSShopData';
import { withPlainFailure } from '@/commerce/client/errors';
import { asyncAction } from '@/state/async/asyncAction';
import { cmsActions } from './cmsActions';

/** Loads the editorial blocks of the category pages. */
export async function fetchShopData(dispatch: Dispatch): Promise<void> {
  await withPlainFailure(() =>
    asyncAction(fetchCMSShopData('shop'), cmsActions.fetchShopData, dispatch, true),
  );
}
