import type { CommerceCloudMiddleware } from '@/commerce/middleware/commerceCloudMiddleware';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { ProductSearchHitDocument } from '@/commerce/wire/search';
import type { QVNetwork } from '@/framework/network/QVNetwork';
import type { RequestConfig } from '@/platform/http/HttpClient';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A path that holds the customer id is built last, from the token that the request goes out with. */
export type RequestUrl = string | ((token: CommerceToken) => string);

export type RequestHeaders = Record<string, string | undefined>;

export interface RequestOptions extends Omit<RequestConfig, 'method' | 'url'> {
  /** Who sends the request, when that is not the stored session: a sign-in is stored only once it is complete. */
  shopper?: CommerceToken;
  /** Who asked for it, when that may have been a while ago. */
  asker?: CommerceToken;
  /** The request needs the shopper's basket, to which the lines of an earlier guest belong too. */
  ofBag?: boolean;
}

export interface CommerceRequest extends RequestOptions {
  method: HttpMethod;
  url: RequestUrl;
}

/** A request whose address is final. */
export interface AddressedRequest extends CommerceRequest {
  url: string;
}

export interface CommerceCloudOptions {
  clientId: string;
  endpoint: string;
  storeCurrencyCode: string;
  networkClient?: QVNetwork;
  middleware?: CommerceCloudMiddleware;
  /** Which product to show for a search hit; by default the hit's own. */
  masterToVariantProductId?: (hit: ProductSearchHitDocument) => string;
}
