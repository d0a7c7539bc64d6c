/*
 * Subscribes, unsubscribes and subscribes again to one release against the sandbox's survey
 * service, then checks both the service's responses and the store's notice.
 */
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { getNotice } from '@/state/selectors/polls';
import { createTestStore } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { addNotify, isSubscription, removeNotify } from './notices';

test('whoever wants no notice, and then one after all, gets it', async () => {
  const { dispatch, getState } = createTestStore();
  const subscriber = { pollId: sampleSurveys.regattaCapsule.id, email: 'ann@example.com' };
  const { surveyResponses } = sandbox().shop;

  await addNotify(dispatch, subscriber);
  await removeNotify(dispatch, subscriber.pollId, String(surveyResponses[0]?.id));
  expect(surveyResponses).toEqual([]);

  // The device still holds this email's record with an empty status. A new response is created
  // because the service is asked, not the device.
  await addNotify(dispatch, subscriber);
  expect(surveyResponses).toMatchObject([{ email: subscriber.email }]);
  expect(isSubscription(getNotice(getState(), subscriber.pollId))).toBe(true);
});
