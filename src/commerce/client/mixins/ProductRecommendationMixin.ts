import compact from 'lodash/compact';
import type { NormalizedProduct } from '@/commerce/records/product';
import { path } from '@/foundation/utils/path';
import type { ProductMixin } from './ProductMixin';

interface RecommendationsResult {
  recommendations?: { recommended_item_id?: string }[];
}

/** The recommendations that merchandisers set by hand. */
export function ProductRecommendationMixin(Base: ReturnType<typeof ProductMixin>) {
  abstract class Client extends Base {
    async fetchProductRecommendations(id: string): Promise<NormalizedProduct[]> {
      const { recommendations = [] } = await this.getDocument<RecommendationsResult>(
        path`/products/${id}/recommendations`,
      );
      return this.fetchProducts(compact(recommendations.map((entry) => entry.recommended_item_id)));
    }
  }
  return Client;
}
