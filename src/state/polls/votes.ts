import { pollAnalyticsEvent } from '@/analytics/events/engagement';
import { alchemerDataSource, type ResponseInput } from '@/commerce/survey/AlchemerDataSource';
import { recordFailure } from '@/platform/failures/recordFailure';
import { inTurnFor } from './inTurnFor';
import { getAsyncPollData, type PollRecord, setAsyncPollData } from './pollRecords';

interface Lookup {
  pollId: string;
  email: string;
  questionId?: string;
}

async function storedRecord({ pollId, email }: Lookup): Promise<PollRecord | undefined> {
  const record = await getAsyncPollData(pollId);
  return record?.email === email ? record : undefined;
}

/** The device's copy is trusted only when it names a response. */
async function findRecord(lookup: Lookup): Promise<PollRecord> {
  const stored = await storedRecord(lookup);
  if (stored?.existingResponseId) return stored;

  const { answer, existingResponseId } = await alchemerDataSource.getSurveyResponses(lookup);
  const record = { id: lookup.pollId, email: lookup.email, answer, existingResponseId };
  await setAsyncPollData(record);
  return record;
}

/** The member's answer. When the service cannot be asked it is the device's copy, or nothing. */
export async function getPollResponse(lookup: Lookup): Promise<PollRecord | undefined> {
  if (!lookup.email || !lookup.pollId) return undefined;
  try {
    return await inTurnFor(lookup.pollId)(() => findRecord(lookup));
  } catch (error) {
    recordFailure(error);
    return storedRecord(lookup);
  }
}

/** Creates the member's one response or changes it, and stores the answer. Rejects when the vote was not counted. */
export const castVote = (vote: ResponseInput & { answerId: string }): Promise<void> =>
  inTurnFor(vote.pollId)(async () => {
    const { pollId, contactId: email, questionId, answerId, response } = vote;
    const known = await findRecord({ pollId, email, questionId });
    let { existingResponseId } = known;

    try {
      if (existingResponseId) await alchemerDataSource.updateSurveyResponse({ ...vote, existingResponseId });
      else existingResponseId = String((await alchemerDataSource.createSurveyResponse(vote)).id);
    } catch (error) {
      // The vote may have arrived all the same, or the response have been removed: ask the service next time.
      await setAsyncPollData({ ...known, existingResponseId: '' });
      throw error;
    }

    void pollAnalyticsEvent(pollId, known.existingResponseId ? 'modify' : 'submit', answerId);
    await setAsyncPollData({ ...known, existingResponseId, answer: response || answerId });
  });
