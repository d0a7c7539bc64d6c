import type { Dispatch } from 'redux';
import { lacksMember } from '@/commerce/client/errors';
import { engagementService, fetchEngagementInbox } from '@/commerce/engagement/fetchEngagementInbox';
import { convertIAccountToInboxFetch, type InboxFetchInput } from '@/commerce/engagement/targeting';
import type { CustomerAccount } from '@/commerce/records/customer';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { recordFailure } from '@/platform/failures/recordFailure';
import { latestCounts } from '@/platform/utils/latestCounts';
import { fetchAccount } from '@/state/account/fetchAccount';
import { asyncAction } from '@/state/async/asyncAction';
import { discoverActions, tamselEngagementActions } from './discoverActions';

/** The intro covers the first tab for longer than this. */
const STORIES_PATIENCE_MS = 3000;

const beginLoad = latestCounts();
/** The latest load of the inbox, failed or not. */
let inbox: Promise<unknown> = Promise.resolve();

/** A dispatch for one load of the inbox, which goes quiet once a later one has begun. */
function untilOvertaken(dispatch: Dispatch): Dispatch {
  const isOvertaken = beginLoad();
  return (action) => (isOvertaken() ? action : dispatch(action));
}

async function findMember(dispatch: Dispatch): Promise<CustomerAccount | undefined> {
  try {
    return await fetchAccount(dispatch);
  } catch (error) {
    if (!lacksMember(error)) recordFailure(error);
    return undefined;
  }
}

// These settle with their load, and never reject: the slices tell how it went, failures included.

/** Loads the inbox of the account given, else of whoever is signed in, else of a guest. */
export function fetchDiscoverAction(dispatch: Dispatch, account?: CustomerAccount): Promise<unknown> {
  const load = async () => {
    const member = account?.login ? account : await findMember(dispatch);
    return fetchEngagementInbox(convertIAccountToInboxFetch(member));
  };
  inbox = asyncAction(load(), discoverActions.get, untilOvertaken(dispatch)).catch(doNothing);
  return inbox;
}

export function fetchTamselEngagementAction(
  dispatch: Dispatch,
  inboxFetch: InboxFetchInput,
): Promise<unknown> {
  return asyncAction(
    fetchEngagementInbox(inboxFetch),
    tamselEngagementActions.get,
    untilOvertaken(dispatch),
  ).catch(doNothing);
}

export function fetchTabsAndCategories(dispatch: Dispatch): Promise<unknown> {
  const load = async () => {
    const tabs = await engagementService.getTabsAndCategories();
    // Stories that arrived later would push down the cards that a tab shows without them.
    await Promise.race([inbox, sleep(STORIES_PATIENCE_MS)]);
    return tabs;
  };
  return asyncAction(load(), discoverActions.getTabs, dispatch, { isForEverybody: true }).catch(
    recordFailure,
  );
}

/** Loads the stories and how they are shown. */
export function fetchStories(dispatch: Dispatch, account?: CustomerAccount): Promise<unknown> {
  return Promise.all([fetchDiscoverAction(dispatch, account), fetchTabsAndCategories(dispatch)]);
}
