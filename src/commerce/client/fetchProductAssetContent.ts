import { productContentNormalizer } from '@/commerce/normalizers/productContentNormalizer';
import type { ProductContent } from '@/commerce/records/content';
import type { ContentAssetDocument, SitePreferences } from '@/commerce/wire/content';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';
import { withPlainFailure } from './errors';
import { plainFetch } from './plainFetch';

export enum ProductContentAsset {
  MobileSiteContentAsset = 'mobileSitePrefContentAsset',
  MobilePaymentContentAsset = 'mobilePaymentSitePrefContentAsset',
}

/** Nothing for an asset that cannot be read: its settings then keep their defaults. */
async function fetchAssetBody(id: string): Promise<string | undefined> {
  const { endpoint, clientId } = env.app.dataSource.apiConfig;
  try {
    const answer = await plainFetch(endpoint + path`content/${id}?client_id=${clientId}`);
    return answer.ok ? answer.json<ContentAssetDocument>().c_body : undefined;
  } catch (error) {
    recordFailure(error);
    return undefined;
  }
}

/** The site's switches and settings for the app: those of one kind of asset, or all of them. */
export async function fetchProductAssetContent(kind?: ProductContentAsset): Promise<ProductContent> {
  if (kind && !Object.values(ProductContentAsset).includes(kind)) throw new Error('Invalid value');

  const ids = env.app.dataSource.mobileSitePreference.filter((id) => !kind || id.includes(kind));
  return withPlainFailure(async () => {
    const bodies = await Promise.all(ids.map(fetchAssetBody));
    const preferences: SitePreferences = Object.assign({}, ...bodies.map((body) => JSON.parse(body ?? '{}')));
    return productContentNormalizer(preferences);
  });
}
