import type { RecommendedProductsName } from '@/foundation/constants/product';

/** The place that asks for recommendations. The product slice keeps them under the same key. */
export type RecommenderKey = keyof typeof RecommendedProductsName;

export interface Recommendation {
  /** A product id. */
  id: string;
}
