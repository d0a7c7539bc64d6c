/*
 * Serves reviews and questions from generated collections looked up by product id. Statistics are
 * worked out from a product's reviews, and summaries are cut from the statistics, so their figures
 * agree. The ids may be one string or a list, and answers follow their order. An unknown id is
 * left out of statistics and summaries, gets an empty entry in details, and makes the questions
 * fail.
 */
import { compact } from 'es-toolkit/array/compact';
import { countBy } from 'es-toolkit/array/countBy';
import { meanBy } from 'es-toolkit/math/meanBy';
import { pageOf } from '@/commerce/mock/pageOf';
import { AbstractReviewDataSource } from '@/commerce/reviews/AbstractReviewDataSource';
import type {
  ReviewDetailsResult,
  ReviewQuery,
  ReviewQuestion,
  ReviewStatistics,
  ReviewSummary,
} from '@/commerce/reviews/types';
import { Questions, Reviews } from './generated';

/**
 * Details read this twice for each product, once for the page and once for the statistics, so the
 * figures match only while Reviews gives the same list on every call.
 */
const reviewsOf = (id: string) => Reviews().get(id) ?? [];

function statisticsOf(id: string): ReviewStatistics | undefined {
  const reviews = reviewsOf(id);
  // An empty list has no average, and the ratio below would divide by zero.
  if (reviews.length === 0) return undefined;
  // Ratings of 5, 5, 4 and 2 average 4 and are distributed as one 2, one 4 and two 5s. A rating
  // that nobody gave has no entry, and each value is a string because it was an object key.
  return {
    id,
    reviewCount: reviews.length,
    averageRating: meanBy(reviews, ({ rating }) => rating),
    recommendedRatio: reviews.filter(({ isRecommended }) => isRecommended).length / reviews.length,
    // An object lists its integer keys in rising order.
    ratingDistribution: Object.entries(countBy(reviews, ({ rating }) => rating)).map(([value, count]) => ({
      value,
      count,
    })),
  };
}

const toSummary = ({ id, averageRating, reviewCount }: ReviewStatistics): ReviewSummary => ({
  id,
  averageRating,
  reviewCount,
});

/** Random reviews and questions for the mock data source's products. */
export class MockReviewDataSource extends AbstractReviewDataSource {
  async fetchReviewStatistics({ ids }: ReviewQuery): Promise<ReviewStatistics[]> {
    // Dropping the undefined results can make the answer shorter than the list of ids, so match
    // entries by id and not by position.
    return compact([ids].flat().map(statisticsOf));
  }

  async fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]> {
    return (await this.fetchReviewStatistics(query)).map(toSummary);
  }

  async fetchReviewDetails({ ids, page = 1, limit }: ReviewQuery): Promise<ReviewDetailsResult[]> {
    return [ids].flat().map((id) => {
      const reviews = reviewsOf(id);
      const statistics = statisticsOf(id);
      const summaries = statistics && toSummary(statistics);
      // The total counts all the reviews and not just those on the page, so that a caller can tell
      // how many pages there are.
      return {
        id,
        reviews: pageOf(reviews, page, limit),
        statistics,
        summaries,
        page,
        limit,
        total: reviews.length,
      };
    });
  }

  async fetchQuestions({ ids }: ReviewQuery): Promise<ReviewQuestion[]> {
    return [ids].flat().flatMap((id) => {
      const questions = Questions().get(id);
      // One unknown id fails the whole call, even when the other products have questions.
      if (!questions) throw new Error(`Could not find questions of product ${id}`);
      return questions;
    });
  }

  async writeReview(): Promise<never> {
    throw new Error('Not implemented');
  }
}
