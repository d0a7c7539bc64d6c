/*
 * Reads product reviews from the Bazaarvoice service and hands them on in the app's own types.
 * Each fetch method builds its parameters, gets a checked answer from `read`, normalizes it, and
 * lets `runMiddleware` replace the result if a function is configured for that operation. Details
 * and summaries are asked for one product, the first id; statistics cover all the ids given.
 */
import { uniq } from 'es-toolkit/array/uniq';
import type {
  ResultsAnswer,
  ReviewDocument,
  ReviewedProductDocument,
  SummaryDocument,
} from '@/commerce/wire/reviews';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { AbstractReviewDataSource } from './AbstractReviewDataSource';
import * as normalize from './reviewNormalizers';
import type {
  ReviewDetailsResult,
  ReviewFeedbackResult,
  ReviewQuery,
  ReviewQuestion,
  ReviewStatistics,
  ReviewSummary,
  WriteReviewResult,
} from './types';

export const REVIEWS_PER_PAGE = 10;

const DEFAULT_API_VERSION = '5.4';
const TIMEOUT_MS = 30_000;

/**
 * Keyed by operation name, so that a middleware function must return the same type as the result
 * it replaces.
 */
interface Results {
  fetchReviewDetails: ReviewDetailsResult[];
  fetchReviewSummary: ReviewSummary[];
  fetchReviewStatistics: ReviewStatistics[];
  fetchQuestions: ReviewQuestion[];
  writeReview: WriteReviewResult;
  submitReviewFeedback: ReviewFeedbackResult;
}

/** Has the last word on an operation's result. */
type Middleware = {
  [Operation in keyof Results]?: (
    body: unknown,
    normalized: Results[Operation],
  ) => Results[Operation] | Promise<Results[Operation]>;
};

interface Config {
  endpoint: string;
  passkey: string;
  apiversion?: string;
  middleware?: Middleware;
}

/**
 * Accepts one id or a list, and gives empty text for an empty list.
 */
export const firstId = ({ ids }: ReviewQuery) => [ids].flat()[0] ?? '';

/**
 * Duplicates must go, because `fetchReviewDetails` takes more than one filter as a sign that the
 * reviews are narrowed. A caller's own "ProductId:" filter for the same product therefore counts
 * once.
 */
const filtersOf = (query: ReviewQuery) => uniq([...(query.filter ?? []), `ProductId:${firstId(query)}`]);

/** The client of the reviews service. */
export class BazaarvoiceDataSource extends AbstractReviewDataSource {
  protected readonly client: QVNetwork;
  private readonly middleware: Middleware;

  constructor({ endpoint, apiversion, passkey, middleware = {} }: Config) {
    super();
    this.middleware = middleware;
    this.client = new QVNetwork({
      baseURL: endpoint,
      timeout: TIMEOUT_MS,
      params: { apiversion: apiversion || DEFAULT_API_VERSION, passkey },
    });
  }

  async fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetailsResult[]> {
    const id = firstId(query);
    const filters = filtersOf(query);
    const limit = query.limit || REVIEWS_PER_PAGE;
    // Filtered statistics are requested just when something besides the product narrows the
    // reviews. Undefined parameters are left out of the address. Page 3 with a limit of 10 gives
    // offset 20.
    const body = await this.read<ReviewDocument>('reviews', {
      FilteredStats: filters.length > 1 ? 'Reviews' : undefined,
      Filter: filters,
      Include: 'Products',
      Stats: 'Reviews',
      Limit: limit,
      Sort: query.sort,
      Offset: query.page ? limit * (query.page - 1) : undefined,
    });
    // Undefined for a product the service does not know; `statistics` is then undefined too, while
    // the reviews are an empty list.
    const product = body.Includes?.Products?.[id];
    // The place is worked out from the answer, not from the query: offset 20 with limit 10 is page
    // 3.
    return this.runMiddleware('fetchReviewDetails', body, [
      {
        id,
        reviews: body.Results.map(normalize.review),
        statistics: product && normalize.reviewStatistics(product),
        page: body.Offset / body.Limit + 1,
        limit: body.Limit,
        total: body.TotalResults,
      },
    ]);
  }

  async fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]> {
    const body = await this.read<SummaryDocument>('statistics', {
      Filter: filtersOf(query),
      Stats: 'Reviews',
    });
    return this.runMiddleware('fetchReviewSummary', body, body.Results.map(normalize.reviewSummary));
  }

  async fetchReviewStatistics({ ids }: ReviewQuery): Promise<ReviewStatistics[]> {
    // This resource filters products by "id:", where the other two filter by "ProductId:".
    const Filter = [ids].flat().map((id) => `id:${id}`);
    const body = await this.read<ReviewedProductDocument>('products', { Filter, Stats: 'Reviews' });
    return this.runMiddleware('fetchReviewStatistics', body, body.Results.map(normalize.reviewStatistics));
  }

  protected async read<Result>(resource: string, params: object): Promise<ResultsAnswer<Result>> {
    const { data } = await this.client.get<ResultsAnswer<Result>>(`/data/${resource}.json`, { params });
    // The service refuses with status 200 and no results, which would pass for a product without reviews.
    if (data.HasErrors)
      throw new Error(data.Errors?.[0]?.Message ?? 'The reviews service refused the request');
    return data;
  }

  /**
   * Middleware gets the raw body as well as the normalized result. It may answer with a promise,
   * which the async callers resolve by returning it.
   */
  protected runMiddleware<Operation extends keyof Results>(
    operation: Operation,
    body: unknown,
    normalized: Results[Operation],
  ) {
    const middleware = this.middleware[operation];
    return middleware ? middleware(body, normalized) : normalized;
  }
}
