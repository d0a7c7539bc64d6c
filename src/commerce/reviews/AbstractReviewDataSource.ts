/*
 * Sets out the three questions a review source must answer, each with a promise of a list, even
 * for one product.
 */
import type { ReviewDetailsResult, ReviewQuery, ReviewStatistics, ReviewSummary } from './types';

/** What every source of product reviews offers. */
export abstract class AbstractReviewDataSource {
  abstract fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetailsResult[]>;
  abstract fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]>;
  abstract fetchReviewStatistics(query: ReviewQuery): Promise<ReviewStatistics[]>;
}
