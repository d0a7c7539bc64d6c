import type * as Platform from '@commercetools/platform-sdk';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { path } from '@/foundation/utils/path';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { ApiClient } from './ApiClient';
import { AuthClient } from './AuthClient';
import * as Normalizers from './normalizers/catalogue';
import { quote } from './quote';
import { TokenProvider } from './TokenProvider';
import type { CommercetoolsConfig, Middleware, Steps } from './types';

type Paging = Pick<ProductQuery, 'limit' | 'page'>;

/** The page size of the platform, for a query that names none. */
const DEFAULT_LIMIT = 20;

const toList = (names: string | string[]) =>
  typeof names === 'string' ? names.split(',').map((name) => name.trim()) : names;

/** Pages count from 0. */
const paging = ({ limit, page }: Paging) => ({
  limit,
  offset: page ? page * (Number(limit) || DEFAULT_LIMIT) : undefined,
});

const filters = ({ categoryId, productIds = [] }: ProductQuery) => [
  ...(categoryId ? [`categories.id:subtree(${quote(categoryId)})`] : []),
  ...(productIds.length > 0 ? [`id:${productIds.map(quote).join(',')}`] : []),
];

/** The catalogue of a commercetools project, read with the API client's rights. */
export class CommercetoolsDataSource {
  readonly client: ApiClient;
  readonly storeCurrencyCode: string;
  readonly locale: string;
  readonly countryCode: string;
  readonly variantOptions: string[];
  private readonly middleware: Middleware;

  constructor({ networkClient = new QVNetwork(), middleware = {}, ...settings }: CommercetoolsConfig) {
    const sdkAuth = new AuthClient(settings, networkClient);
    const token = new TokenProvider(() => sdkAuth.clientCredentialsFlow());
    this.client = new ApiClient(settings, networkClient, token);
    this.middleware = middleware;
    this.storeCurrencyCode = settings.storeCurrencyCode ?? 'USD';
    this.locale = settings.locale ?? 'en-US';
    this.countryCode = settings.countryCode ?? 'US';
    this.variantOptions = toList(settings.variantOptions ?? ['size', 'color']);
  }

  async fetchCategory(givenId?: string, options: Paging & { id?: string } = {}): Promise<NormalizedCategory> {
    const id = givenId || options.id || 'root';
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

  protected get priceSelection() {
    return { priceCurrency: this.storeCurrencyCode, priceCountry: this.countryCode };
  }

  /** Hands a mapped record through the post-processing step of that name, if there is one. */
  protected runMiddleware<Name extends keyof Steps>(
    name: Name,
    raw: Steps[Name][0],
    record: Steps[Name][1],
  ): Steps[Name][1] {
    return this.middleware[name]?.(raw, record) ?? record;
  }
}
