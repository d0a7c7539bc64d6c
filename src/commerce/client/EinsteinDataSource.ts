/*
 * Asks a recommendations service which products to show. Both fetch methods build a body that says
 * what the products should go with, and hand it to `recommend`, which adds the realm and posts it
 * to the path named after the recommender. An answer without recommendations becomes an empty
 * list, while a failed request is not caught here and reaches the caller.
 */
import type { Recommendation, RecommenderKey } from '@/commerce/recommendations/types';
import { RecommendedProductsName } from '@/foundation/constants/product';
import type { QVNetwork } from '@/framework/network/QVNetwork';
import type { HttpResponse, RequestConfig } from '@/platform/http/HttpClient';
import type { HttpMethod } from './types';

interface EinsteinOptions {
  networkClient: QVNetwork;
  realm: string;
}

const STYLE_QUIZ_RECOMMENDER = 'style-quiz-plp';

/**
 * Fills one field of each entry and leaves the others blank. The computed key has to come last to
 * replace its blank: 'a1' as `sku` gives id '', sku 'a1', altId '' and altIdType ''. Without ids
 * the `products` member is left out.
 */
function anchorProducts(ids: string[], field: 'id' | 'sku') {
  if (ids.length === 0) return {};
  return { products: ids.map((id) => ({ id: '', sku: '', altId: '', altIdType: '', [field]: id })) };
}

/** What the recommendations are to go with. Each recommender takes one kind of anchor. */
function anchorsFor(key: RecommenderKey, productIds: string[], categoryId?: string): object {
  switch (key) {
    case 'PDP':
    case 'WARDROBE':
      return anchorProducts(productIds, 'id');
    case 'CART':
    case 'ORDER_CONFIRMATION':
      return anchorProducts(productIds, 'sku');
    case 'CATEGORY':
      return categoryId ? { categories: [{ id: categoryId }] } : {};
    case 'SEARCH_NULL':
      return {};
  }
}

/** The recommendations service. It names products; loading them is the commerce client's job. */
export class EinsteinDataSource {
  constructor(private readonly options: EinsteinOptions) {}

  /** The service knows the app by its client id, and is never given the shopper's token. */
  authRequest<T>(method: HttpMethod, url: string, options?: RequestConfig): Promise<HttpResponse<T>> {
    // Method and address follow the spread, so the options cannot replace them.
    return this.options.networkClient.request<T>({ ...options, method, url });
  }

  fetchRecommendedProducts(
    key: RecommenderKey,
    productIds: string[] = [],
    categoryId?: string,
  ): Promise<Recommendation[]> {
    return this.recommend(RecommendedProductsName[key], anchorsFor(key, productIds, categoryId));
  }

  fetchStyleQuizRecommendedProducts({
    division,
    style,
  }: {
    division: string[];
    style: string[];
  }): Promise<Recommendation[]> {
    // The first division alone becomes the anchor, while the styles go together into one rule.
    return this.recommend(STYLE_QUIZ_RECOMMENDER, {
      categories: [{ id: division[0] }],
      rules: [{ type: 'show', values: style, operator: 'equals', field: 'custom_style' }],
    });
  }

  private async recommend(recommender: string, body: object): Promise<Recommendation[]> {
    const { data } = await this.authRequest<{ recs?: Recommendation[] } | null>('POST', `/${recommender}`, {
      data: { ...body, realm: this.options.realm },
    });
    // Covers a null body as well as a body without `recs`.
    return data?.recs ?? [];
  }
}
