interface Rating {
  averageRating?: number;
  reviewCount?: number;
}

/** What the reviews service knows of a product. */
export interface ProductReview {
  statistics?: Rating;
  summary?: Rating;
}
