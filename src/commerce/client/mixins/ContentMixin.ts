import { withPlainFailure } from '@/commerce/client/errors';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { ContentResource } from '@/commerce/records/content';
import type { ListResult } from '@/commerce/wire/common';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import { path } from '@/foundation/utils/path';
import type { StoreMixin } from './StoreMixin';

/** The site's content assets. */
export function ContentMixin(Base: ReturnType<typeof StoreMixin>) {
  abstract class Client extends Base {
    async fetchContentResources(ids: string[], locale?: string): Promise<ContentResource[]> {
      return DemandwareNormalizer.contentResources(
        await this.getDocument<ListResult<ContentAssetDocument>>(path`/content/(${ids})`, {
          params: { locale },
        }),
      );
    }

    fetchPDPReturnDescription(assetId: string): Promise<ContentAssetDocument> {
      const url = this.endpoint + path`content/${assetId}?client_id=${this.clientId}`;
      return withPlainFailure(() => this.authDocument('GET', url));
    }
  }
  return Client;
}
