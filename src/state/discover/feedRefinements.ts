import type { Dispatch } from 'redux';
import type { FeedRefinement } from '@/commerce/records/engagement';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { parseJson } from '@/foundation/utils/parseJson';
import { tamselEngagementActions } from './discoverActions';

/**
 * Puts the stored choice of filters into the slice, without those that are no longer `offered`. One that is missing or
 * damaged changes nothing.
 */
export async function getFeedRefinements(dispatch: Dispatch, offered?: FeedRefinement[]): Promise<void> {
  const stored = parseJson(await getStorageValue(AsyncStorageKeys.Refine));
  if (!Array.isArray(stored)) return;
  dispatch({
    type: tamselEngagementActions.getFeedRefinements.done,
    value: stored.filter((each) => each?.id && (!offered || offered.some(({ id }) => id === each.id))),
  });
}

export async function saveFeedRefinements(dispatch: Dispatch, selection: FeedRefinement[]): Promise<void> {
  await setStorageValue(AsyncStorageKeys.Refine, selection);
  await getFeedRefinements(dispatch);
}
