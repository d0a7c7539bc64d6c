/*
 * Reads categories, single products and product listings. Queries are turned into the platform's
 * filter and paging parameters, and the answers are normalized and passed to the middleware with
 * the raw data. `search` is a listing with a keyword, so it shares the path and the middleware of
 * `fetchProductIndex`.
 */
import type * as Platform from '@commercetools/platform-sdk';
import { notCarriedOut } from '@/commerce/commercetools/failures';
import * as Normalizers from '@/commerce/commercetools/normalizers/Normalizers';
import { quote } from '@/commerce/commercetools/quote';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { path } from '@/foundation/utils/path';
import type { ProductRecommendationMixin } from './ProductRecommendationMixin';

type Paging = Pick<ProductQuery, 'limit' | 'page'>;

/** The page size of the platform, for a query that names none. */
const DEFAULT_LIMIT = 20;

/** Pages count from 0. */
const paging = ({ limit, page }: Paging) => ({
  limit,
  offset: page ? page * (Number(limit) || DEFAULT_LIMIT) : undefined,
});

/**
 * Gives no filter, one or two; a product has to pass all that are given. `subtree` also takes in
 * products of the categories below, and the listed ids are alternatives to each other. Ids are
 * quoted because they become part of an expression.
 */
const filters = ({ categoryId, productIds = [] }: ProductQuery) => [
  ...(categoryId ? [`categories.id:subtree(${quote(categoryId)})`] : []),
  ...(productIds.length > 0 ? [`id:${productIds.map(quote).join(',')}`] : []),
];

export const ProductCatalogMixin = (Parent: ReturnType<typeof ProductRecommendationMixin>) =>
  class extends Parent {
    readonly searchSuggestion = notCarriedOut;

    async fetchCategory(
      givenId?: string,
      options: Paging & { id?: string } = {},
    ): Promise<NormalizedCategory> {
      // `||` rather than `??`, so an empty id also leads to the root.
      const id = givenId || options.id || 'root';
      // The root is no category on the platform. It has no record to fetch, and its children are
      // the categories without a parent. Both requests run at once, and one failure fails the
      // whole call.
      const [category, subcategories] = await Promise.all([
        id === 'root' ? undefined : this.client.get<Platform.Category>(path`/categories/${id}`),
        this.client.get<Platform.CategoryPagedQueryResponse>('/categories', {
          where: id === 'root' ? 'parent is not defined' : `parent(id=${quote(id)})`,
          sort: 'orderHint',
          ...paging(options),
        }),
      ]);
      const record = Normalizers.category(this.locale, category, subcategories);
      return this.runMiddleware('fetchCategory', { category, subcategories }, record);
    }

    async fetchProduct(id: string): Promise<NormalizedProduct> {
      const projection = await this.client.get<Platform.ProductProjection>(
        path`/product-projections/${id}`,
        this.priceSelection,
      );
      return this.runMiddleware('fetchProduct', projection, Normalizers.product(this, projection));
    }

    /**
     * Page 2 of a query without a limit starts at offset 2 * 20 = 40. Page 0 sends no offset.
     */
    async fetchProductIndex(query: ProductQuery): Promise<ProductIndex> {
      const page = await this.client.get<Platform.ProductProjectionPagedSearchResponse>(
        '/product-projections/search',
        {
          markMatchingVariants: false,
          filter: filters(query),
          sort: query.sortBy,
          [`text.${this.locale}`]: query.keyword,
          ...paging(query),
          ...this.priceSelection,
        },
      );
      return this.runMiddleware('fetchProductIndex', page, Normalizers.productIndex(this, page, query));
    }

    /**
     * `keyword` comes after the spread, so it wins over one in `query`.
     */
    search(keyword: string, query?: ProductQuery): Promise<ProductIndex> {
      return this.fetchProductIndex({ ...query, keyword });
    }
  };
