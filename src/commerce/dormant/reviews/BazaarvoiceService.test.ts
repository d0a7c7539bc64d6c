/*
 * Runs the service on prepared answers, for a review that is sent and for questions that are read.
 */
import { env } from '@/framework/env/env';
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { BazaarvoiceService } from './BazaarvoiceService';
import { fetchReviewQuestions } from './fetchReviewQuestions';

const client = new BazaarvoiceService({
  endpoint: env.app.dataSource.bazaarvoice?.endpoint ?? '',
  passkey: 'key',
});
const answerWith = (body: object) => sandbox().breakRequest('/reviews/', { status: 200, body });

test('a review is submitted in the query, and a refusal is a result', async () => {
  const review = { actionType: 'Submit', productId: '7', rating: 4, additionalRatings: { Fit: 3 } };
  answerWith({ HasErrors: true, Errors: [{ Message: 'Too short', Code: 'SHORT' }] });
  expect(await client.writeReview(review)).toEqual({
    hasErrors: true,
    submissionId: '',
    errors: [{ message: 'Too short', code: 'SHORT' }],
  });
  // Plain fields get a capital first letter and Fit gets the prefix Rating_. The pattern ends at
  // the end of the address, so no further parameter may follow.
  expect(requestsTo('/reviews/').at(-1)?.url).toMatch(/Action=Submit&ProductId=7&Rating=4&Rating_Fit=3$/);

  // A body with neither a review nor HasErrors is no answer to a submission, so the call rejects.
  answerWith({});
  await expect(client.writeReview(review)).rejects.toThrow('write review response type');
});

test('questions come with their answers, or not at all', async () => {
  const Results = [{ Id: 'q', QuestionDetails: 'Lined?', AnswerIds: ['a'] }];
  answerWith({ Results, Includes: { Answers: { a: { Id: 'a', AnswerText: 'Yes', UserLocation: '' } } } });
  expect(await fetchReviewQuestions('7')).toMatchObject([
    { text: 'Lined?', answers: [{ text: 'Yes', user: { location: undefined } }] },
  ]);

  // The question still names answer "a", but nothing is included, so the whole read fails.
  answerWith({ Results });
  await expect(fetchReviewQuestions('7')).rejects.toThrow('not sent');
});
