/*
 * Sends two requests to be notified to one sample survey, then expects both addresses back in the
 * order sent.
 */
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { alchemerDataSource } from './AlchemerDataSource';

test('a survey that only takes an address lists every member’s', async () => {
  const pollId = sampleSurveys.nextColour.id;
  await alchemerDataSource.addNotifySurveyResponse({ pollId, contactId: 'ann@example.com' });
  await alchemerDataSource.addNotifySurveyResponse({ pollId, contactId: 'bo@example.com' });

  // The arrays must also agree in length, so a third response fails this.
  expect(await alchemerDataSource.getNotifySurveyResponses(pollId)).toMatchObject(
    ['ann@example.com', 'bo@example.com'].map((answer) => ({ survey_data: { 2: { answer } } })),
  );
});
