import {
  type CommerceCloudMiddleware,
  commerceCloudMiddleware,
} from '@/commerce/middleware/commerceCloudMiddleware';
import type { ListResult } from '@/commerce/wire/common';
import type { ProductSearchHitDocument } from '@/commerce/wire/search';
import { QVNetwork } from '@/framework/network/QVNetwork';
import type { HttpResponse } from '@/platform/http/HttpClient';
import { documentOf } from './answers';
import { REQUEST_TIMEOUT_MS } from './plainFetch';
import type { AddressedRequest, CommerceCloudOptions, HttpMethod, RequestOptions, RequestUrl } from './types';

/** Unless it is asked for more, the shop API gives ten entries of a list. */
const PAGE_SIZE = 50;

/** The ground layer of the commerce client: sending requests. */
export abstract class DemandwareBase {
  /** How many refinements a listing has selected before the shopper filters it: its category. */
  readonly minRefinements: number = 1;
  /** The number of a listing's first page in a query. */
  readonly firstPage: number = 1;
  readonly client: QVNetwork;
  readonly storeCurrencyCode: string;
  protected readonly clientId: string;
  protected readonly endpoint: string;
  protected readonly middleware: CommerceCloudMiddleware;
  protected readonly masterToVariantProductId: (hit: ProductSearchHitDocument) => string;

  constructor(options: CommerceCloudOptions) {
    const { clientId, endpoint } = options;
    this.clientId = clientId;
    this.endpoint = endpoint;
    this.storeCurrencyCode = options.storeCurrencyCode;
    this.middleware = options.middleware ?? commerceCloudMiddleware;
    this.masterToVariantProductId = options.masterToVariantProductId ?? ((hit) => hit.product_id);
    this.client =
      options.networkClient ?? new QVNetwork({ baseURL: endpoint, headers: { 'x-dw-client-id': clientId } });
  }

  /** Sends a request as the current shopper. */
  abstract authRequest<T = unknown>(
    method: HttpMethod,
    url: RequestUrl,
    options?: RequestOptions,
  ): Promise<HttpResponse<T>>;

  /** Every request passes here, which is where the app's client hooks its pipeline in. */
  protected send<T>(request: AddressedRequest): Promise<HttpResponse<T>> {
    return this.transmit(request);
  }

  protected transmit<T>(request: AddressedRequest): Promise<HttpResponse<T>> {
    return this.client.request({ timeout: REQUEST_TIMEOUT_MS, ...request });
  }

  protected async document<T>(request: AddressedRequest): Promise<T> {
    return documentOf(await this.send<T>(request));
  }

  /** For what the shop does without a word, or answers with a document that nobody reads. */
  protected async acknowledged(answer: Promise<HttpResponse>): Promise<void> {
    const response = await answer;
    if (response.status !== 204) documentOf(response);
  }

  /** Reads a document that needs no token. */
  protected getDocument<T>(url: string, options?: RequestOptions): Promise<T> {
    return this.document({ ...options, method: 'GET', url });
  }

  /** Sends a request as the current shopper, and gives the document that it is answered with. */
  protected async authDocument<T>(method: HttpMethod, url: RequestUrl, options?: RequestOptions): Promise<T> {
    return documentOf(await this.authRequest<T>(method, url, options));
  }

  /** Reads a whole list, page by page. */
  protected async authList<T>(url: RequestUrl, options?: RequestOptions): Promise<T[]> {
    const entries: T[] = [];
    for (;;) {
      const params = { start: entries.length, count: PAGE_SIZE };
      const { data = [], total = 0 } = await this.authDocument<ListResult<T>>('GET', url, {
        ...options,
        params,
      });
      entries.push(...data);
      if (data.length === 0 || entries.length >= total) return entries;
    }
  }
}
