/*
 * Sets up what the mixins of the commercetools data source build on. Two API clients address the
 * same project, one with the app's token and one with the shopper's, and they share a network
 * client with the authentication. Each asks for its token when a request needs headers, not once
 * at construction. The settings become fields here, with defaults for a US shop.
 */
import { QVNetwork } from '@/framework/network/QVNetwork';
import { ApiClient } from './ApiClient';
import { AuthClient } from './auth/AuthClient';
import { TokenManager } from './auth/TokenManager';
import { TokenProvider } from './auth/TokenProvider';
import { listingRules } from './listingRules';
import type { CommercetoolsConfig, Middleware, Steps } from './types';

/**
 * 'size , color' becomes ['size', 'color']. A list is returned as it is, without trimming.
 */
const toList = (names: string | string[]) =>
  typeof names === 'string' ? names.split(',').map((name) => name.trim()) : names;

export class Base {
  readonly minRefinements = listingRules.minRefinements;
  readonly firstPage = listingRules.firstPage;
  /** Sends with the API client's rights. */
  readonly client: ApiClient;
  /** Sends with the shopper's token. */
  readonly shopper: ApiClient;
  readonly tokenManager: TokenManager;
  readonly middleware: Middleware;
  readonly storeCurrencyCode: string;
  readonly locale: string;
  readonly countryCode: string;
  readonly variantOptions: string[];

  constructor({ networkClient = new QVNetwork(), middleware = {}, ...settings }: CommercetoolsConfig) {
    const sdkAuth = new AuthClient(settings, networkClient);
    const clientToken = new TokenProvider(sdkAuth, () => sdkAuth.clientCredentialsFlow());
    // Encoded so that the key stays a single segment of the path.
    const projectUrl = `${settings.apiHost}/${encodeURIComponent(settings.projectKey)}`;

    this.tokenManager = new TokenManager(sdkAuth);
    this.client = new ApiClient(projectUrl, networkClient, async () => ({
      authorization: `Bearer ${await clientToken.getAccessToken()}`,
    }));
    // Asks the token manager anew for each request, so a sign-in, a sign-out or a renewal takes
    // effect without a new client.
    this.shopper = new ApiClient(projectUrl, networkClient, () => this.tokenManager.getHeaders());
    this.middleware = middleware;
    this.storeCurrencyCode = settings.storeCurrencyCode ?? 'USD';
    this.locale = settings.locale ?? 'en-US';
    this.countryCode = settings.countryCode ?? 'US';
    this.variantOptions = toList(settings.variantOptions ?? ['size', 'color']);
  }

  /**
   * Currency and country go together, since the platform selects a variant's price by both.
   */
  get priceSelection() {
    return { priceCurrency: this.storeCurrencyCode, priceCountry: this.countryCode };
  }

  /** Hands a mapped record through the post-processing step of that name, if there is one. */
  runMiddleware<Name extends keyof Steps>(
    name: Name,
    raw: Steps[Name][0],
    record: Steps[Name][1],
  ): Steps[Name][1] {
    // A step may return a new record or change the given one and return nothing, in which case the
    // given one is kept.
    return this.middleware[name]?.(raw, record) ?? record;
  }
}
