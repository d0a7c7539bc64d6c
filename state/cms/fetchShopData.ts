/*
 * Fetches the CMS content named "shop" and puts the outcome, good or bad, into the store.
 */
import type { Dispatch } from 'redux';
import { fetchCMSShopData } from '@/analytics/cms/fetchCMSShopData';
import { cmsActions } from './cmsActions';

/** Loads the editorial blocks of the category pages. */
export async function fetchShopData(dispatch: Dispatch): Promise<void> {
  try {
    dispatch({ type: cmsActions.fetchShopData.done, value: await fetchCMSShopData('shop') });
  } catch (error) {
    dispatch({ type: cmsActions.fetchShopData.fail, error });
    // The caller learns of the failure too, with the first error kept as `cause`.
    throw new Error(String(error), { cause: error });
  }
}
