/*
 * Turns sample reviews into the documents that the reviews service returns: one for a single
 * review, one for short totals, and one for a product, which builds on those totals. Nothing is
 * stored; each figure is worked out from the reviews passed in.
 */
import { meanBy } from 'es-toolkit/math/meanBy';
import type { SampleReview } from './sampleReviews';

const FIT_SCALE = { Id: 'Fit', Label: 'Fit', MinLabel: 'Runs small', MaxLabel: 'Runs large', ValueRange: 5 };

/**
 * 4 and 5 stars recommend, 3 and below do not.
 */
const isRecommended = ({ rating }: SampleReview) => rating > 3;

/**
 * Missing titles and places become null because JSON would drop an undefined field. The time keeps
 * its UTC value and just writes the zone as `+00:00`.
 */
export const reviewDocument = (review: SampleReview) => ({
  Id: review.id,
  Title: review.title ?? null,
  ReviewText: review.text,
  Rating: review.rating,
  UserNickname: review.author,
  UserLocation: review.place ?? null,
  IsRecommended: isRecommended(review),
  IsSyndicated: false,
  Badges: review.isVerified ? { verifiedPurchaser: { Id: 'verifiedPurchaser', ContentType: 'REVIEW' } } : {},
  SubmissionTime: review.submittedAt.toISOString().replace('Z', '+00:00'),
  TotalPositiveFeedbackCount: review.helpfulVotes,
  ContextDataValues: {},
  SecondaryRatings: review.fit ? { Fit: { ...FIT_SCALE, Value: review.fit } } : {},
});

/**
 * Without reviews the average is null, as a mean over nothing would be NaN.
 */
export const totalsDocument = (reviews: SampleReview[]) => ({
  AverageOverallRating: reviews.length > 0 ? meanBy(reviews, ({ rating }) => rating) : null,
  TotalReviewCount: reviews.length,
});

export function productDocument(id: string, reviews: SampleReview[]) {
  // Ratings of 5, 5 and 3 give 2 recommended, 1 not, and a distribution without entries for 4, 2
  // and 1.
  const recommended = reviews.filter(isRecommended).length;
  // Fit starts at 1, so this test drops just the reviews that have none.
  const withFit = reviews.filter(({ fit }) => fit);
  return {
    Id: id,
    ReviewStatistics: {
      ...totalsDocument(reviews),
      RecommendedCount: recommended,
      NotRecommendedCount: reviews.length - recommended,
      RatingDistribution: [5, 4, 3, 2, 1]
        .map((stars) => ({
          RatingValue: stars,
          Count: reviews.filter(({ rating }) => rating === stars).length,
        }))
        .filter(({ Count }) => Count > 0),
      ContextDataDistribution: {},
      SecondaryRatingsAverages:
        withFit.length > 0
          ? { Fit: { ...FIT_SCALE, AverageRating: meanBy(withFit, ({ fit = 0 }) => fit) } }
          : {},
    },
  };
}
