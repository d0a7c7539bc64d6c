/*
 * Answers searches, suggestions and recommendations from the fixture catalogue. A search only adds
 * its keyword to the query and leaves the rest to the inherited product index, while suggestions
 * compare titles here. Fetching products by their ids rejects in this class.
 */
import { BrandNames, Categories, Products } from '@/commerce/mock/fixtures/catalogue';
import { DefaultCurrencyCode } from '@/commerce/mock/fixtures/money';
import { MockCommerceDataSource } from '@/commerce/mock/MockCommerceDataSource';
import type {
  ProductIndex,
  ProductQuery,
  QueryRefinements,
  SearchSuggestion,
} from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';

const RECOMMENDATION_COUNT = 2;

export class Base extends MockCommerceDataSource {
  readonly minRefinements = 0;
  readonly firstPage = 1;
  readonly storeCurrencyCode = DefaultCurrencyCode;

  async fetchProducts(_ids: string[]): Promise<NormalizedProduct[]> {
    throw new Error('Not implemented yet');
  }

  search(keyword: string, query?: ProductQuery<QueryRefinements>): Promise<ProductIndex> {
    // The keyword stands last, so it replaces one that the query brings along.
    return this.fetchProductIndex({ ...query, keyword });
  }

  async searchSuggestion(query: string): Promise<SearchSuggestion> {
    // Ignores case and accepts a match anywhere in the title. Brands are plain names, so they are
    // wrapped in an object with a title before this filter sees them.
    const matches = ({ title }: { title: string }) => title.toLowerCase().includes(query.toLowerCase());
    return {
      query,
      brandSuggestions: { brands: BrandNames.map((title) => ({ title })).filter(matches) },
      categorySuggestions: {
        categories: Categories.categories.filter(matches).map(({ id, title }) => ({ categoryId: id, title })),
      },
      productSuggestions: {
        products: Products.filter(matches).map(({ id, title }) => ({ productId: id, title })),
      },
    };
  }

  async fetchProductRecommendations(id: string): Promise<NormalizedProduct[]> {
    // Leaves the product itself out first, so that it is not recommended beside itself.
    const others = Products.filter((product) => product.id !== id);
    // With ten others the start lies between 0 and 7, so a slice of two stays inside the list.
    const start = Math.floor(Math.random() * (others.length - RECOMMENDATION_COUNT));
    return others.slice(start, start + RECOMMENDATION_COUNT);
  }
}
