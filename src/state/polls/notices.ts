/*
 * Keeps a member's request to be told of a release in step between the survey service, the device
 * and the store. Every exported operation takes its turn in the poll's queue, so a lookup and a
 * change for one release cannot interleave. The service is changed first, the device's record next
 * and the store last, so a failure at the service leaves the other two without the change.
 */
import type { Dispatch } from 'redux';
import {
  calendarAddNotifyAnalyticsEvent,
  calendarRemoveNotifyAnalyticsEvent,
} from '@/analytics/events/engagement';
import { alchemerDataSource } from '@/commerce/survey/AlchemerDataSource';
import type { SurveyResponse } from '@/commerce/survey/wire';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { recordFailure } from '@/platform/failures/recordFailure';
import { inTurnFor } from './inTurnFor';
import { type NotifyPollRecord, pollsActions } from './pollsActions';

interface Subscriber {
  pollId: string;
  email: string;
}

/**
 * No response, or one with the empty status that a removal leaves behind, counts as not
 * subscribed.
 */
export const isSubscription = (response: SurveyResponse | undefined) => response?.status === 'Complete';

/** Each release's record is stored under its poll id. */
async function readNotice(pollId: string): Promise<NotifyPollRecord> {
  // A failed read is recorded and then treated like a missing record, so the caller falls back to
  // asking the service.
  const stored = parseJson(await getStorageValue(pollId).catch(recordFailure));
  return isObject(stored) ? stored : {};
}

/**
 * Stores the outcome even when the service knows no response: the device then holds just the
 * email, and the next reading for that member needs no request.
 */
async function lookUpNotice({ pollId, email }: Subscriber): Promise<SurveyResponse | undefined> {
  const { record } = await alchemerDataSource.getSurveyResponses({ pollId, email });
  await setStorageValue(pollId, { ...record, email });
  return record;
}

/** Brings one release's notice into the store, from the device if it is this member's. A guest clears the device's. */
export const getNotifySurveyResponses = (dispatch: Dispatch, { pollId, email }: Subscriber): Promise<void> =>
  inTurnFor(pollId)(async () => {
    // Returns before the dispatch, so a guest's call leaves the store's notice as it is.
    if (!email) return setStorageValue(pollId, {});
    const stored = await readNotice(pollId);
    // An empty record has no email and so never matches. If the device holds one member's record
    // and another asks, the lookup overwrites it with the other's.
    const notify = stored.email === email ? stored : await lookUpNotice({ pollId, email });
    dispatch({ type: pollsActions.getNotifySurveyResponses.done, value: { notify, pollId, email } });
  });

async function completeNotifyPoll(dispatch: Dispatch, notify: SurveyResponse, { pollId, email }: Subscriber) {
  await setStorageValue(pollId, { ...notify, email });
  void calendarAddNotifyAnalyticsEvent(pollId);
  dispatch({ type: pollsActions.completeNotifyPoll, value: { notify, pollId, email } });
}

async function removeNotifyPoll(dispatch: Dispatch, pollId: string) {
  // Only the status is blanked. The email stays, so a later reading for the same member is
  // answered from the device, as not subscribed.
  await setStorageValue(pollId, { ...(await readNotice(pollId)), status: '' });
  void calendarRemoveNotifyAnalyticsEvent(pollId);
  dispatch({ type: pollsActions.removeNotifyPoll, value: { pollId } });
}

/** Asks the service first: the member may have subscribed on another phone, or the last answer have been lost. */
export const addNotify = (dispatch: Dispatch, { pollId, email, sfccId }: Subscriber & { sfccId?: string }) =>
  inTurnFor(pollId)(async () => {
    // The stored record is not enough here, as it may say "not subscribed" when the service
    // already has a response.
    const notify = await lookUpNotice({ pollId, email });
    if (isSubscription(notify)) {
      dispatch({ type: pollsActions.getNotifySurveyResponses.done, value: { notify, pollId, email } });
      return;
    }
    // Reached only without a complete response. If this rejects, no subscription is stored or
    // dispatched, and the caller gets the error.
    const created = await alchemerDataSource.createSurveyResponse({ pollId, contactId: email, sfccId });
    await completeNotifyPoll(dispatch, created, { pollId, email });
  });

export const removeNotify = (dispatch: Dispatch, pollId: string, existingResponseId: string) =>
  inTurnFor(pollId)(async () => {
    // Comes before the local removal, so that a failed deletion leaves the notice in place on the
    // device and in the store.
    await alchemerDataSource.deleteSurveyResponse({ pollId, existingResponseId });
    await removeNotifyPoll(dispatch, pollId);
  });
