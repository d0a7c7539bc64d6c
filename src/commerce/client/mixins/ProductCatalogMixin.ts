/*
 * Reads categories, product listings, their filters and search suggestions. For a listing,
 * `alternativeListing` may first swap the query for another category's; the search then gives the
 * hits, and `fetchProductIndexProducts` of the mixin below reads their details in batches before
 * both are joined. Filters go through the same swap, but take a separate search of their own. That
 * search and the suggestions go to the proxy when `shouldUseMulesoft()` says so, and otherwise to
 * the shop.
 */
import { stringify } from 'qs';
import { isShopDocument, required } from '@/commerce/client/answers';
import { existsDespite, withPlainFailure } from '@/commerce/client/errors';
import {
  type ListingQuery,
  listedCategoryId,
  mergeAlternativeQuery,
  normalizeProductIndexResponse,
  withoutHiddenProducts,
} from '@/commerce/client/listingQueries';
import { plainFetch } from '@/commerce/client/plainFetch';
import { getMulesoftURLParams, shouldUseMulesoft } from '@/commerce/client/searchProxy';
import type { RequestHeaders } from '@/commerce/client/types';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { searchSuggestion } from '@/commerce/normalizers/searchSuggestion';
import { sortOptions } from '@/commerce/normalizers/sortOptions';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductIndex, SearchSuggestion } from '@/commerce/records/listing';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import {
  DEFAULT_PRODUCTS_COUNT_LIMIT,
  MAX_PRODUCTS_COUNT_LIMIT,
  PAGINATION_PRODUCTS_COUNT,
} from '@/commerce/requests/paging';
import type { QueryParams } from '@/commerce/types';
import type { CategoryDocument } from '@/commerce/wire/category';
import type { ProductSearchResult, SearchSuggestionResult } from '@/commerce/wire/search';
import {
  MY_STYLE_REFINEMENT_ID,
  REFINEMENT_BLACKLIST,
  SFCC_STYLE_REFINEMENT_ID,
} from '@/foundation/constants/refinements';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { MAX_IDS_PER_REQUEST, type ProductMixin } from './ProductMixin';

/**
 * Taken off its object and so called without a `this`, which it must not come to rely on.
 */
const { productQuery } = CommerceCloudRequestMapping;

/** Splits a default page into two requests. */
const DEFAULT_BATCH_SIZE = Math.ceil((DEFAULT_PRODUCTS_COUNT_LIMIT + PAGINATION_PRODUCTS_COUNT) / 2);

/**
 * A page of the maximum size is read in the largest batches a request may have. Otherwise the
 * wanted size counts only above 0 and below `MAX_IDS_PER_REQUEST`, which is 24: 10 gives 10, while
 * 24, 30, 0 or nothing gives the default.
 */
function detailBatchSize({ limit }: ListingQuery, wanted?: number): number {
  if (Number(limit) === MAX_PRODUCTS_COUNT_LIMIT) return MAX_IDS_PER_REQUEST;
  return wanted && wanted < MAX_IDS_PER_REQUEST ? wanted : DEFAULT_BATCH_SIZE;
}

// The answer's own count includes the look-ahead, so it cannot tell the page.
function pageNumber({ start }: ProductSearchResult, { limit }: ListingQuery): number {
  if (typeof start !== 'number' || start <= 0) return 1;
  // With a limit of 20, a start of 40 gives 2 + 1, page 3. Rounding lets a start slightly off a
  // multiple land on the same page: 39 / 20 is 1.95, which also gives page 3. A limit that is
  // missing or no number falls back to the default count.
  return Math.round(start / (Number(limit) || DEFAULT_PRODUCTS_COUNT_LIMIT)) + 1;
}

/** Categories, listings and search. */
export function ProductCatalogMixin(Base: ReturnType<typeof ProductMixin>) {
  abstract class Client extends Base {
    async fetchCategory(ids = 'root', params?: QueryParams): Promise<NormalizedCategory> {
      // `ids` may hold several ids parted by commas. `params` is spread last, so the `levels: 3`
      // that other methods here pass replaces the 2.
      const url = `${path`/categories/${ids.split(',')}`}?${stringify({ levels: 2, ...params })}`;
      const document = await this.getDocument<CategoryDocument>(url);
      return this.middleware.fetchCategory(document, DemandwareNormalizer.category(document));
    }

    /** `selectedCategory` saves reading the query's category again. */
    async fetchProductIndex(
      query: ListingQuery,
      selectedCategory?: NormalizedCategory,
      batchSize?: number,
    ): Promise<ProductIndex> {
      // Without an alternative the caller's query runs, and `withoutHiddenProducts` is applied in
      // both cases. `expand` stands after the spread and so replaces one that the query brings
      // along.
      const listed = (await this.alternativeListing(query, selectedCategory)) ?? query;
      return this.fetchProductIndexBase({ ...withoutHiddenProducts(listed), expand: ['images'] }, batchSize);
    }

    async fetchProductIndexBase(query: ListingQuery, batchSize?: number): Promise<ProductIndex> {
      const answer = await this.getDocument<ProductSearchResult>(
        `/product_search?client_id=${this.clientId}`,
        {
          params: productQuery(query),
        },
      );
      const split = normalizeProductIndexResponse(answer);
      // The details can only be asked for once the search has answered, as its hits supply the
      // ids. The category goes along for the product normalizer.
      const products = await this.fetchProductIndexProducts(
        split.hits.map(this.masterToVariantProductId),
        detailBatchSize(query, batchSize),
        listedCategoryId(query),
      );
      // `products` and `page` follow the spread, so they win over values of the same name from the
      // normalizer. The middleware gets the split answer, whereas the normalizer and `pageNumber`
      // read the answer as it came.
      return this.middleware.fetchProductIndex(split, {
        ...DemandwareNormalizer.productIndex(answer, query, this.storeCurrencyCode),
        products,
        page: pageNumber(answer, query),
      });
    }

    async fetchProductIndexDetails(
      query: ListingQuery,
      selectedCategory?: NormalizedCategory,
    ): Promise<FiltersAvailability> {
      const alternative = await this.alternativeListing(query, selectedCategory);
      return this.fetchFiltersAvailability(alternative ? withoutHiddenProducts(alternative) : query);
    }

    async fetchFiltersAvailability(query: ListingQuery): Promise<FiltersAvailability> {
      const answer = await this.searchForFilters(query);
      // The blacklist is checked before the style refinement is renamed, so it is matched against
      // the ids that the normalizer gives, not against `MY_STYLE_REFINEMENT_ID`.
      return {
        keyword: query.keyword,
        fullCategoryId: query.categoryId,
        total: answer.total,
        sortingOptions: sortOptions(answer.sorting_options),
        refinements: DemandwareNormalizer.refinements(answer.refinements)
          .filter(({ id }) => !REFINEMENT_BLACKLIST.has(id))
          .map((entry) =>
            entry.id === SFCC_STYLE_REFINEMENT_ID ? { ...entry, id: MY_STYLE_REFINEMENT_ID } : entry,
          ),
      };
    }

    customSearchSuggestion(q: string): Promise<SearchSuggestion> {
      return withPlainFailure(async () => {
        // The route is chosen anew for each search. `mulesoftRequest` can give nothing, which
        // `required` turns into a failure instead of an empty list of suggestions. `query` stands
        // before the spread, so a query named in the answer wins over `q`.
        const answer = (await shouldUseMulesoft())
          ? await this.mulesoftRequest<SearchSuggestionResult>('search_suggestion', {
              q,
              count: 10,
              start: 0,
            })
          : await this.authDocument<SearchSuggestionResult>('GET', 'search_suggestion', { params: { q } });
        // The proxy may leave out what was asked.
        return searchSuggestion({ query: q, ...required(answer, 'The search proxy gave no suggestions') });
      });
    }

    /** Asks the search proxy directly, outside the pipeline. Nothing without a proxy, or when it gives no document. */
    async mulesoftRequest<T>(
      resource: string,
      params: object,
      headers?: RequestHeaders,
    ): Promise<T | undefined> {
      const proxy = env.app.dataSource.mulesoftConfig;
      if (!proxy) return undefined;
      // The proxy's own headers are spread last, so a caller cannot replace them.
      const answer = await plainFetch(`${proxy.baseUrl}${resource}?${await getMulesoftURLParams(params)}`, {
        headers: { ...headers, ...proxy.headers },
      });
      // A refusal arrives as an ordinary answer. Unless it is thrown here, its body would be taken
      // for the document.
      if (!answer.ok) throw new Error(`Request failed with status code ${answer.status}`);
      const document = answer.body ? answer.json<T>() : undefined;
      return isShopDocument(document) ? document : undefined;
    }

    /** Whether the category may be shown in the app and has anything to list. Nothing while the shop cannot tell. */
    async checkProductIndex(categoryId?: string): Promise<boolean | undefined> {
      if (!categoryId) return false;
      try {
        // The category is read before the search, so a hidden one costs no second request.
        if ((await this.fetchCategory(categoryId, { levels: 3 })).hidden) return false;
        const { hits } = await this.getDocument<ProductSearchResult>('/product_search', {
          params: productQuery({ categoryId }),
        });
        return Boolean(hits?.length);
      } catch (error) {
        // Failures of either read, the category's or the search's, are judged here.
        return existsDespite(error);
      }
    }

    /** The query to run instead, when the query's category stands for another one's listing. */
    private async alternativeListing(query: ListingQuery, known?: NormalizedCategory) {
      const { categoryId } = query;
      if (!categoryId) return undefined;
      // A category handed in is used only if its id is the query's. Any other is ignored and the
      // right one is read, so a stale `known` cannot redirect the listing.
      const { alternativeQuery } =
        known?.id === categoryId ? known : await this.fetchCategory(categoryId, { levels: 3 });
      // An alternative that names the same category counts as none, and the query runs as it is.
      // Only one step is taken here: the category of the alternative is not looked up for an
      // alternative of its own.
      if (!alternativeQuery || alternativeQuery.categoryId === categoryId) return undefined;
      return mergeAlternativeQuery(query, alternativeQuery);
    }

    private async searchForFilters(query: ListingQuery): Promise<ProductSearchResult> {
      // Only totals, refinements and sorting options are read, so one hit is enough.
      const options = {
        params: { ...productQuery(query), count: 1 },
        headers: { 'x-shop-my-style': 'true' },
      };
      if (!(await shouldUseMulesoft())) return this.getDocument('/product_search/availability', options);

      // A `start` carried by the mapped query replaces the 0. Only a proxy that gives nothing
      // leads on to the shop; a refusal throws in `mulesoftRequest` and ends the search.
      const proxied = await this.mulesoftRequest<ProductSearchResult>(
        'product_search',
        { start: 0, ...options.params },
        options.headers,
      );
      // Without a leading "/" the pipeline leaves the search with the shop API.
      return proxied ?? this.getDocument('product_search', options);
    }
  }
  return Client;
}
