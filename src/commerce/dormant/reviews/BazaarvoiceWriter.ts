/*
 * Sends reviews and votes to the review API and turns its answers into results. Both methods post
 * once, convert the body, and return what runMiddleware makes of the body and the result. Refusals
 * by the service come back in the errors of the result, whereas a failed request rejects.
 */
import mapKeys from 'lodash/mapKeys';
import upperFirst from 'lodash/upperFirst';
import { stringify } from 'qs';
import { BazaarvoiceDataSource } from '@/commerce/reviews/BazaarvoiceDataSource';
import type {
  ReviewFeedbackInput,
  ReviewFeedbackResult,
  WriteReviewInput,
  WriteReviewResult,
} from '@/commerce/reviews/types';
import type { ServiceAnswer, SubmissionAnswer } from '@/commerce/wire/reviews';

/**
 * Ratings and fields with free names get a prefix, so that Fit becomes Rating_Fit and cannot
 * replace a plain field. Either group may be absent, since lodash's mapKeys gives an empty object
 * for undefined.
 */
const writeReviewParams = ({
  actionType,
  additionalFields,
  additionalRatings,
  ...fields
}: WriteReviewInput) => ({
  Action: actionType,
  ...mapKeys(fields, (_, name) => upperFirst(name)),
  ...mapKeys(additionalFields, (_, name) => `AdditionalField_${name}`),
  ...mapKeys(additionalRatings, (_, name) => `Rating_${name}`),
});

/**
 * Needs either the review sent back or HasErrors; a body with neither, such as {}, throws. Absent
 * errors become an empty list and an absent submission id an empty string.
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

/** Also sends reviews and votes. This app has shoppers write on the service's own page. */
export class BazaarvoiceWriter extends BazaarvoiceDataSource {
  async writeReview(input: WriteReviewInput): Promise<WriteReviewResult> {
    const params = writeReviewParams(input);
    const { data } = await this.client.post<SubmissionAnswer>('data/submitreview.json', undefined, {
      params,
    });
    return this.runMiddleware('writeReview', data, resultOf(data));
  }

  async submitReviewFeedback(input: ReviewFeedbackInput): Promise<ReviewFeedbackResult> {
    const { reviewId: contentId, vote, feedbackType, contentType } = input;
    // The body is encoded by hand with stringify, because the header declares a form and not JSON.
    const { data } = await this.client.post<ServiceAnswer>(
      'data/submitfeedback.json',
      stringify({ contentId, vote, feedbackType, contentType }),
      { headers: { 'Content-Type': 'application/x-www-form-urlencoded', Accept: 'text/html;charset=utf-8' } },
    );
    return this.runMiddleware('submitReviewFeedback', data, { errors: data.Errors ?? [] });
  }
}
