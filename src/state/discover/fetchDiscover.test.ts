import * as inbox from '@/commerce/engagement/fetchEngagementInbox';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { getDiscoverMessages, getDiscoverTabs } from '@/state/selectors/discover';
import { createTestStore } from '@/testing/createTestStore';
import { fetchStories, fetchTamselEngagementAction } from './fetchDiscover';

it('a slow inbox does not replace one that was asked for after it', async () => {
  const answers: ((messages: EngagementMessage[]) => void)[] = [];
  jest
    .spyOn(inbox, 'fetchEngagementInbox')
    .mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const store = createTestStore();
  const answer = async (index: number, id: string) => {
    answers[index]?.([{ id }]);
    await new Promise(setImmediate);
    return getDiscoverMessages(store.getState())?.map((message) => message.id);
  };

  for (let load = 0; load < 3; load++) fetchTamselEngagementAction(store.dispatch, {});
  expect(await answer(0, 'guest')).toEqual(['guest']);
  expect(await answer(2, 'member')).toEqual(['member']);
  expect(await answer(1, 'late')).toEqual(['member']);
});

it('an inbox that does not answer keeps the cards of a tab only for a moment', async () => {
  jest.useFakeTimers();
  jest.spyOn(inbox, 'fetchEngagementInbox').mockReturnValue(new Promise(() => undefined));
  const tabs = [{ id: 'foryou', title: 'For You' }];
  jest.spyOn(inbox.engagementService, 'getTabsAndCategories').mockResolvedValue(tabs);
  const store = createTestStore();

  fetchStories(store.dispatch);
  await jest.advanceTimersByTimeAsync(2000);
  expect(getDiscoverTabs(store.getState()).value).toBeUndefined();
  await jest.advanceTimersByTimeAsync(2000);
  expect(getDiscoverTabs(store.getState()).value).toEqual(tabs);
  jest.useRealTimers();
});
