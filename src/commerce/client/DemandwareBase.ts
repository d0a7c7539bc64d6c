import type { AxiosResponse } from 'axios';
import {
  type CommerceCloudMiddleware,
  commerceCloudMiddleware,
} from '@/commerce/middleware/commerceCloudMiddleware';
import type { ProductSearchHitDocument } from '@/commerce/wire/search';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { REQUEST_TIMEOUT_MS } from './plainFetch';
import type { AddressedRequest, CommerceCloudOptions, HttpMethod, RequestOptions, RequestUrl } from './types';

const NOT_A_DOCUMENT = 'The answer is not a JSON document';

function documentOf<T>({ data }: AxiosResponse<T>): T {
  if (typeof data !== 'object' || data === null) throw new Error(NOT_A_DOCUMENT);
  return data;
}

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
      options.networkClient ??
      new QVNetwork({ baseURL: endpoint, withCredentials: true, headers: { 'x-dw-client-id': clientId } });
  }

  /** Sends a request as the current shopper. */
  abstract authRequest<T = unknown>(
    method: HttpMethod,
    url: RequestUrl,
    options?: RequestOptions,
  ): Promise<AxiosResponse<T>>;

  /** Every request passes here, which is where the app's client hooks its pipeline in. */
  protected send<T>(request: AddressedRequest): Promise<AxiosResponse<T>> {
    return this.transmit(request);
  }

  protected async transmit<T>(request: AddressedRequest): Promise<AxiosResponse<T>> {
    const response = await this.client.request<T>({ timeout: REQUEST_TIMEOUT_MS, ...request });
    // A maintenance page or a Wi-Fi sign-in page answers 200 too, and reaches us as unparsed text.
    if (typeof response.data === 'string' && response.data && !request.acceptsText) {
      throw new Error(NOT_A_DOCUMENT);
    }
    return response;
  }

  protected async document<T>(request: AddressedRequest): Promise<T> {
    return documentOf(await this.send<T>(request));
  }

  /** Reads a document that needs no token. */
  protected getDocument<T>(url: string, options?: RequestOptions): Promise<T> {
    return this.document({ ...options, method: 'GET', url });
  }

  /** Sends a request as the current shopper, and gives the document that it is answered with. */
  protected async authDocument<T>(method: HttpMethod, url: RequestUrl, options?: RequestOptions): Promise<T> {
    return documentOf(await this.authRequest<T>(method, url, options));
  }
}
