/*
 * Adds to the client a read of one content asset by its id, with failures passing through
 * withPlainFailure.
 */
import { withPlainFailure } from '@/commerce/client/errors';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import { path } from '@/foundation/utils/path';
import type { StoreMixin } from './StoreMixin';

/** The site's content assets. */
export function ContentMixin(Base: ReturnType<typeof StoreMixin>) {
  abstract class Client extends Base {
    fetchPDPReturnDescription(assetId: string): Promise<ContentAssetDocument> {
      // The endpoint is joined outside the `path` tag, which therefore handles only the two ids.
      const url = this.endpoint + path`content/${assetId}?client_id=${this.clientId}`;
      return withPlainFailure(() => this.authDocument('GET', url));
    }
  }
  return Client;
}
