/*
 * Converts the review service's documents, with their capitalized members, into the app's review
 * types. The functions are pure and work on one document each, so the client can map them over a
 * list of results. Groups that the service sends as objects keyed by id become lists, and a
 * missing group becomes an empty list.
 */
import type {
  ContributionDocument,
  ReviewDocument,
  ReviewedProductDocument,
  ScaleDocument,
  SummaryDocument,
} from '@/commerce/wire/reviews';
import type { Review, ReviewStatistics, ReviewSummary } from './types';

/**
 * Empty location text becomes undefined, so there is one way to say that it is not known.
 */
export const contribution = (document: ContributionDocument) => ({
  id: document.Id,
  user: { name: document.UserNickname, location: document.UserLocation || undefined },
  created: document.SubmissionTime,
});

const scale = ({ Id, Label, MinLabel, MaxLabel }: ScaleDocument) => ({
  id: Id,
  label: Label,
  minLabel: MinLabel,
  maxLabel: MaxLabel,
});

export const review = (document: ReviewDocument): Review => ({
  ...contribution(document),
  title: document.Title,
  text: document.ReviewText,
  rating: document.Rating,
  isRecommended: document.IsRecommended,
  isSyndicated: document.IsSyndicated,
  syndicationSource: document.SyndicationSource,
  badges: document.Badges,
  context: Object.values(document.ContextDataValues ?? {}).map(
    ({ Id, DimensionLabel, Value, ValueLabel }) => ({
      id: Id,
      label: DimensionLabel,
      value: Value,
      valueLabel: ValueLabel,
    }),
  ),
  dimensions: Object.values(document.SecondaryRatings ?? {}).map((rating) => ({
    ...scale(rating),
    value: rating.Value,
    valueLabel: rating.ValueLabel,
  })),
  photos: [],
});

export function reviewStatistics(product: ReviewedProductDocument): ReviewStatistics {
  // Filtered statistics replace the plain ones as a whole; the two are not merged. When the
  // reviews were narrowed by a filter, the figures then describe the narrowed set.
  const block = product.FilteredReviewStatistics ?? product.ReviewStatistics;
  const { RecommendedCount: recommended = 0, NotRecommendedCount: notRecommended = 0 } = block;
  // Counts just the reviewers who gave a verdict, not all reviews: 20 for and 5 against make 20 /
  // 25 = 0.8. Without verdicts the ratio is 0, where a plain division would give NaN.
  const verdicts = recommended + notRecommended;
  return {
    id: product.Id,
    averageRating: block.AverageOverallRating,
    reviewCount: block.TotalReviewCount,
    recommendedRatio: verdicts > 0 ? recommended / verdicts : 0,
    ratingDistribution: (block.RatingDistribution ?? []).map(({ RatingValue, Count }) => ({
      value: RatingValue,
      count: Count,
    })),
    contextDistributions: Object.values(block.ContextDataDistribution ?? {}).map(({ Id, Label, Values }) => ({
      id: Id,
      label: Label,
      values: (Values ?? []).map(({ Value, Count }) => ({ value: Value, count: Count })),
    })),
    dimensionAverages: Object.values(block.SecondaryRatingsAverages ?? {}).map((average) => ({
      ...scale(average),
      averageRating: average.AverageRating,
    })),
  };
}

/**
 * The id and the figures sit one level down, under `ProductStatistics`, unlike in the document
 * that `reviewStatistics` reads.
 */
export const reviewSummary = ({ ProductStatistics: product }: SummaryDocument): ReviewSummary => ({
  id: product.ProductId,
  averageRating: product.ReviewStatistics.AverageOverallRating,
  reviewCount: product.ReviewStatistics.TotalReviewCount,
});
