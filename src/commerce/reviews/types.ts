export interface ReviewQuery {
  /** One product id, or several. */
  ids: string | string[];
  /** Counted from 1. */
  page?: number;
  limit?: number;
}

export interface ReviewUser {
  name?: string;
  location?: string;
  isStaffReviewer?: boolean;
  isVerifiedBuyer?: boolean;
  isVerifiedReviewer?: boolean;
}

export interface Review {
  title: string;
  text: string;
  /** From 1 to 5. */
  rating: number;
  isRecommended?: boolean;
  user: ReviewUser;
}

export interface ReviewQuestion {
  text: string;
  answers: { text: string }[];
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
