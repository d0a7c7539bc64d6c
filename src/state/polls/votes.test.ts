/*
 * Casts votes against the sandbox's survey service and reads them back, to check that each poll
 * keeps one response, that good device records save a request and that unusable or foreign ones do
 * not count.
 */
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { castVote, getPollResponse } from './votes';

const { nextColour, nextJourney, bringBack } = sampleSurveys;
const email = 'ann+shop@example.com';
const vote = (pollId: string, answerId: string, response?: string) =>
  castVote({ pollId, contactId: email, questionId: '3', answerId, response });

test('votes that overlap leave one response for each poll, and all are read back without asking', async () => {
  // The first and last votes are for the same poll. The last waits its turn, finds the response
  // that the first created and changes it, so four votes leave three responses and the answer is
  // 10002.
  await Promise.all([
    vote(nextColour.id, '10001'),
    vote(nextJourney.id, '10011'),
    vote(bringBack.id, 'value', 'Smocks & capes'),
    vote(nextColour.id, '10002'),
  ]);
  // Counted after the votes, so that any request made by the readings would show.
  const asked = requestsTo('/surveys').length;
  const records = await Promise.all(
    [nextColour, nextJourney, bringBack].map(({ id }) => getPollResponse({ pollId: id, email })),
  );

  expect(records.map((record) => record?.answer)).toEqual(['10002', '10011', 'Smocks & capes']);
  expect(requestsTo('/surveys')).toHaveLength(asked);
  expect(sandbox().shop.surveyResponses).toHaveLength(3);
});

// An empty string, text that does not parse, and a list without a single valid record: each must
// read as no records.
test.each(['', 'not json', '[null, 7]'])(
  'with %p stored, the answer comes from the service',
  async (stored) => {
    await vote(nextColour.id, '10003');
    fakeDevice.storage.set('alchemerPolls', stored);
    expect(await getPollResponse({ pollId: nextColour.id, email })).toMatchObject({ answer: '10003' });
  },
);

test('another member never gets the stored answer, not even while the service is down', async () => {
  await vote(nextColour.id, '10003');
  const lookup = { pollId: nextColour.id, email: 'bo@example.com' };
  // The first lookup fails and falls back to the device, whose record carries Ann's email and is
  // withheld. The second reaches the service, which has no answer for Bo.
  sandbox().breakRequest('/surveys', { status: 500 });

  expect(await getPollResponse(lookup)).toBeUndefined();
  expect(await getPollResponse(lookup)).toMatchObject({ answer: '', existingResponseId: '' });
});
