/*
 * Finds products to recommend in two steps: it reads the categories of the given product, then
 * searches for products in any of them.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { Base } from '@/commerce/commercetools/Base';
import * as Normalizers from '@/commerce/commercetools/normalizers/Normalizers';
import { quote } from '@/commerce/commercetools/quote';
import type { NormalizedProduct } from '@/commerce/records/product';
import { path } from '@/foundation/utils/path';

/**
 * The size of the search, not of the result: the product itself may take one of the 20 places,
 * which leaves 19.
 */
const LIMIT = 20;

export const ProductRecommendationMixin = (Parent: typeof Base) =>
  class extends Parent {
    /** The product's neighbours in its categories: the platform's suggestions complete words, and name no products. */
    async fetchProductRecommendations(id: string): Promise<NormalizedProduct[]> {
      const { categories } = await this.client.get<Platform.ProductProjection>(
        path`/product-projections/${id}`,
      );
      // Without a category there is nothing to search by, and the filter below would have no
      // values.
      if (categories.length === 0) return [];

      const page = await this.client.get<Platform.ProductProjectionPagedSearchResponse>(
        '/product-projections/search',
        {
          filter: `categories.id:${categories.map((category) => quote(category.id)).join(',')}`,
          limit: LIMIT,
          ...this.priceSelection,
        },
      );
      // The product matches its own categories, so it has to be taken out of its recommendations.
      const others = page.results
        .filter((other) => other.id !== id)
        .map((other) => Normalizers.product(this, other));
      return this.runMiddleware('fetchProductRecommendations', page, others);
    }
  };
