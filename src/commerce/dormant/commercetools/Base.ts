/*
 * Extends the catalogue data source with what a selling shop needs: a token manager for the
 * shopper and a client that sends with its token. The parent, the token requests and the shopper's
 * requests all share one network client.
 */
import { CommercetoolsDataSource } from '@/commerce/commercetools/CommercetoolsDataSource';
import { listingRules } from '@/commerce/commercetools/listingRules';
import type { CommercetoolsConfig } from '@/commerce/commercetools/types';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { notCarriedOut } from './failures';
import { ShopAuthClient } from './ShopAuthClient';
import { ShopClient } from './ShopClient';
import { TokenManager } from './TokenManager';

export class Base extends CommercetoolsDataSource {
  readonly minRefinements = listingRules.minRefinements;
  readonly firstPage = listingRules.firstPage;
  readonly tokenManager: TokenManager;
  /** Sends with the shopper's token. */
  readonly shopper: ShopClient;
  readonly searchSuggestion = notCarriedOut;

  constructor({ networkClient = new QVNetwork(), ...config }: CommercetoolsConfig) {
    super({ ...config, networkClient });
    // Comes before the client, which takes it as an argument. Building the manager already starts
    // its first read of the token storage.
    this.tokenManager = new TokenManager(new ShopAuthClient(config, networkClient));
    this.shopper = new ShopClient(config, networkClient, this.tokenManager);
  }

  search(keyword: string, query?: ProductQuery): Promise<ProductIndex> {
    // The keyword stands last so that it wins over one in the query.
    return this.fetchProductIndex({ ...query, keyword });
  }
}
