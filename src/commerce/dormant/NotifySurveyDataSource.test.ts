/*
 * Adds two survey responses through the data source and reads them back from the sandbox.
 */
import { env } from '@/framework/env/env';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { NotifySurveyDataSource } from './NotifySurveyDataSource';

const source = new NotifySurveyDataSource(env.app.alchemerDataSource);

test('a survey that only takes an address lists every member’s', async () => {
  const pollId = sampleSurveys.nextColour.id;
  await source.addNotifySurveyResponse({ pollId, contactId: 'ann@example.com' });
  await source.addNotifySurveyResponse({ pollId, contactId: 'bo@example.com' });

  // Both contacts must come back, in the order they were added, each as the answer under key 2.
  expect(await source.getNotifySurveyResponses(pollId)).toMatchObject(
    ['ann@example.com', 'bo@example.com'].map((answer) => ({ survey_data: { 2: { answer } } })),
  );
});
