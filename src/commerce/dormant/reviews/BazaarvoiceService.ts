/*
 * Turns questions, new reviews and votes into calls of the review API, and its answers into the
 * app's own records. Each public method awaits a body, converts it, and hands both the body and
 * the result to runMiddleware, whose return value goes to the caller. The conversion runs first,
 * so when it throws the method rejects and runMiddleware is not called.
 */
import { mapKeys } from 'es-toolkit/object/mapKeys';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { stringify } from 'qs';
import { BazaarvoiceDataSource, firstId } from '@/commerce/reviews/BazaarvoiceDataSource';
import { contribution } from '@/commerce/reviews/reviewNormalizers';
import type {
  ReviewAnswer,
  ReviewFeedbackInput,
  ReviewFeedbackResult,
  ReviewQuery,
  ReviewQuestion,
  WriteReviewInput,
  WriteReviewResult,
} from '@/commerce/reviews/types';
import type {
  AnswerDocument,
  ContributionDocument,
  QuestionDocument,
  ResultsAnswer,
  ServiceAnswer,
  SubmissionAnswer,
} from '@/commerce/wire/reviews';

/**
 * Flattens the input into query parameters: productId becomes ProductId, and an additional rating
 * { Fit: 3 } becomes Rating_Fit=3. The prefixes keep the two open groups from overwriting the
 * plain fields. A group that is absent adds nothing.
 */
const writeReviewParams = ({
  actionType,
  additionalFields,
  additionalRatings,
  ...fields
}: WriteReviewInput) => ({
  Action: actionType,
  ...mapKeys(fields, (_, name) => upperFirst(name)),
  ...mapKeys(additionalFields ?? {}, (_, name) => `AdditionalField_${name}`),
  ...mapKeys(additionalRatings ?? {}, (_, name) => `Rating_${name}`),
});

/**
 * A refusal is a result, not an exception: HasErrors without a review gives hasErrors true, an
 * undefined review and the listed errors. Callers therefore have to look at hasErrors even when
 * the promise resolves.
 */
function resultOf({ Review: sent, ...submission }: SubmissionAnswer): WriteReviewResult {
  if (!sent && !submission.HasErrors) throw new Error('Incorrect write review response type.');
  return {
    review: sent && {
      rating: sent.Rating,
      title: sent.Title,
      isRecommended: sent.IsRecommended,
      created: sent.SubmissionTime,
      text: sent.ReviewText,
    },
    hasErrors: Boolean(submission.HasErrors),
    submissionId: submission.SubmissionId ?? '',
    hoursToPost: submission.TypicalHoursToPost,
    errors: (submission.Errors ?? []).map(({ Message = '', Code }) => ({ message: Message, code: Code })),
  };
}

const feedback = (document: ContributionDocument) => ({
  total: document.TotalFeedbackCount,
  positive: document.TotalPositiveFeedbackCount,
  negative: document.TotalNegativeFeedbackCount,
});

/**
 * Throws on an id that was not resolved, so one absent answer fails the whole list of questions.
 */
function answer(document: AnswerDocument | undefined): ReviewAnswer {
  if (!document) throw new Error('A question names an answer that was not sent');
  return { ...contribution(document), text: document.AnswerText, feedback: feedback(document) };
}

/**
 * The service sends answers apart from the questions, keyed by id. AnswerIds decides which answers
 * a question gets and in what order.
 */
const questions = ({ Results, Includes }: ResultsAnswer<QuestionDocument>): ReviewQuestion[] =>
  Results.map((document) => ({
    ...contribution(document),
    text: document.QuestionDetails,
    summary: document.QuestionSummary,
    answers: document.AnswerIds.map((id) => answer(Includes?.Answers?.[id])),
    feedback: feedback(document),
  }));

/** Also reads questions, and sends reviews and votes. This app has shoppers write on the service's own page. */
export class BazaarvoiceService extends BazaarvoiceDataSource {
  async fetchQuestions(query: ReviewQuery): Promise<ReviewQuestion[]> {
    // Without Include the answers would not come along, and answer() would throw for each question
    // that names one.
    const params = { Filter: `ProductId:${firstId(query)}`, Include: 'Answers' };
    const body = await this.read<QuestionDocument>('questions', params);
    return this.runMiddleware('fetchQuestions', body, questions(body));
  }

  async writeReview(input: WriteReviewInput): Promise<WriteReviewResult> {
    const params = writeReviewParams(input);
    // The body is undefined because the review travels entirely in the query.
    const { data } = await this.client.post<SubmissionAnswer>('data/submitreview.json', undefined, {
      params,
    });
    return this.runMiddleware('writeReview', data, resultOf(data));
  }

  async submitReviewFeedback(input: ReviewFeedbackInput): Promise<ReviewFeedbackResult> {
    const { reviewId: contentId, vote, feedbackType, contentType } = input;
    // Unlike a review, a vote travels in the body, form-encoded to match its Content-Type. The
    // review's id goes out under the name contentId.
    const { data } = await this.client.post<ServiceAnswer>(
      'data/submitfeedback.json',
      stringify({ contentId, vote, feedbackType, contentType }),
      { headers: { 'Content-Type': 'application/x-www-form-urlencoded', Accept: 'text/html;charset=utf-8' } },
    );
    return this.runMiddleware('submitReviewFeedback', data, { errors: data.Errors ?? [] });
  }
}
