/*
 * Checks the timing of the inbox loads: what a sign-out leaves behind, which of several
 * overlapping loads counts, and how long the tabs wait for stories. Spies on the inbox and fake
 * timers put the answers in a fixed order.
 */
import { waitFor } from '@testing-library/react-native';
import * as inbox from '@/commerce/engagement/fetchEngagementInbox';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { logout } from '@/state/account/logout';
import { getDiscoverMessages, getDiscoverTabs, getTamselEngagement } from '@/state/selectors/discover';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { fetchDiscoverAction, fetchStories, fetchTamselEngagementAction } from './fetchDiscover';

it('the stories of a member go with them, also when the next ones cannot be had', async () => {
  const store = createTestStore();
  const storiesShown = () => getDiscoverMessages(store.getState());
  void fetchDiscoverAction(store.dispatch, await signInMember(store));
  await waitFor(() => expect(storiesShown()?.length).toBeGreaterThan(0));

  // Broken only once the member's stories are there, so that it hits the load that follows the
  // sign-out.
  sandbox().breakRequest('fetchInbox', { status: 500 });
  await logout(store.dispatch);

  await waitFor(() => expect(store.getState().discover.data.error).toBeDefined());
  expect(storiesShown()).toBeUndefined();
  expect(getTamselEngagement(store.getState()).feed).toEqual([]);
});

// Each request stays open until `answer` resolves it by its index, which lets the answers come in
// another order than the requests.
it('a slow inbox does not replace one that was asked for after it', async () => {
  const answers: ((messages: EngagementMessage[]) => void)[] = [];
  jest
    .spyOn(inbox, 'fetchEngagementInbox')
    .mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const store = createTestStore();
  const answer = async (index: number, id: string) => {
    answers[index]?.([{ id }]);
    // Lets the pending promise callbacks run, so that the action has reached the store before it
    // is read.
    await new Promise(setImmediate);
    return getDiscoverMessages(store.getState())?.map((message) => message.id);
  };

  // Of the loads 0, 1 and 2 only the last may write. Answer 0 is dropped although nothing is shown
  // yet, answer 2 is shown, and answer 1 comes too late to replace it.
  for (let load = 0; load < 3; load++) void fetchTamselEngagementAction(store.dispatch, {});
  expect(await answer(0, 'guest')).toBeUndefined();
  expect(await answer(2, 'member')).toEqual(['member']);
  expect(await answer(1, 'late')).toEqual(['member']);
});

it('an inbox that does not answer keeps the cards of a tab only for a moment', async () => {
  jest.useFakeTimers();
  // A promise that never settles leaves the time limit as the only way for the tabs to appear.
  jest.spyOn(inbox, 'fetchEngagementInbox').mockReturnValue(new Promise(() => undefined));
  const tabs = [{ id: 'foryou', title: 'For You' }];
  jest.spyOn(inbox.engagementService, 'getTabsAndCategories').mockResolvedValue(tabs);
  const store = createTestStore();

  void fetchStories(store.dispatch);
  // The limit is 3000 ms: at 2000 the tabs are still held back, at 4000 they are out.
  await jest.advanceTimersByTimeAsync(2000);
  expect(getDiscoverTabs(store.getState()).value).toBeUndefined();
  await jest.advanceTimersByTimeAsync(2000);
  expect(getDiscoverTabs(store.getState()).value).toEqual(tabs);
  jest.useRealTimers();
});
