export interface ReviewQuery {
  /** One product id, or several. */
  ids: string | string[];
  /** Counted from 1. */
  page?: number;
  limit?: number;
  /** The service's sort expression, such as "Rating:desc". */
  sort?: string;
  /** Further filters in the service's form, such as "Rating:5". */
  filter?: string[];
}

export interface ReviewUser {
  name?: string;
  location?: string;
  isStaffReviewer?: boolean;
  isVerifiedBuyer?: boolean;
  isVerifiedReviewer?: boolean;
}

/** A scale beside the stars, such as the fit. */
interface ReviewScale {
  id: string;
  label?: string;
  minLabel?: string;
  maxLabel?: string;
}

export interface Review {
  id?: string;
  title?: string;
  text?: string;
  /** From 1 to 5. */
  rating: number;
  isRecommended?: boolean;
  user: ReviewUser;
  isSyndicated?: boolean;
  syndicationSource?: unknown;
  /** By badge id, such as "verifiedPurchaser". */
  badges?: Record<string, unknown>;
  created?: string;
  /** What the author has told about themselves. */
  context?: { id: string; label?: string; value: string; valueLabel?: string }[];
  dimensions?: (ReviewScale & { value: number | string; valueLabel?: string })[];
  photos?: never[];
}

export interface ReviewAnswer {
  id?: string;
  user?: ReviewUser;
  text: string;
  feedback?: { total?: number; positive?: number; negative?: number };
  created?: string;
}

export interface ReviewQuestion extends ReviewAnswer {
  summary?: string;
  answers: ReviewAnswer[];
}

export interface ReviewSummary {
  /** The product's id. */
  id: string;
  averageRating: number;
  reviewCount: number;
}

export interface ReviewStatistics extends ReviewSummary {
  /** From 0 to 1. */
  recommendedRatio: number;
  ratingDistribution: { value: string | number; count: number }[];
  contextDistributions?: { id: string; label?: string; values: { value: string; count: number }[] }[];
  dimensionAverages?: (ReviewScale & { averageRating: number })[];
}

/** One page of a product's reviews. */
export interface ReviewDetailsResult {
  id: string;
  reviews: Review[];
  statistics?: ReviewStatistics;
  summaries?: ReviewSummary;
  page: number;
  limit?: number;
  total: number;
}

export interface WriteReviewInput {
  actionType?: string;
  productId: string;
  rating: number;
  reviewText?: string;
  agreedToTermsAndConditions?: boolean;
  campaignId?: string;
  isRecommended?: boolean;
  title?: string;
  user?: string;
  userEmail?: string;
  userId?: string;
  userLocation?: string;
  userNickname?: string;
  additionalFields?: Record<string, string>;
  additionalRatings?: Record<string, number>;
}

export interface WriteReviewResult {
  review?: Pick<Review, 'rating' | 'title' | 'isRecommended' | 'created' | 'text'>;
  hasErrors: boolean;
  submissionId: string;
  hoursToPost?: number;
  errors: { message: string; code?: string }[];
}

export interface ReviewFeedbackInput {
  reviewId: string;
  vote: string;
  feedbackType: string;
  contentType: string;
}

export interface ReviewFeedbackResult {
  errors: unknown[];
}
