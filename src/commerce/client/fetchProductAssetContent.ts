import { productContentNormalizer } from '@/commerce/normalizers/productContentNormalizer';
import type { ProductContent } from '@/commerce/records/content';
import type { ContentAssetDocument, SitePreferences } from '@/commerce/wire/content';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { isShopDocument } from './answers';
import { wrapFailure } from './errors';
import { plainFetch } from './plainFetch';

export enum ProductContentAsset {
  MobileSiteContentAsset = 'mobileSitePrefContentAsset',
  MobilePaymentContentAsset = 'mobilePaymentSitePrefContentAsset',
}

/** What each asset said last. */
const answers = new Map<string, SitePreferences>();

/** @internal For tests, which quit the app without ending its process. */
export const forgetSettings = (): void => answers.clear();

/** The bag's ways to pay and the site's settings have an asset in common, and are often asked for together. */
const reading = new Map<string, Promise<void>>();

function readOnce(id: string): Promise<void> {
  const answer = reading.get(id) ?? readAsset(id).finally(() => reading.delete(id));
  reading.set(id, answer);
  return answer;
}

async function readAsset(id: string): Promise<void> {
  const { endpoint, clientId } = env.app.dataSource.apiConfig;
  const answer = await plainFetch(endpoint + path`content/${id}?client_id=${clientId}`);
  const asset = answer.ok ? answer.json<ContentAssetDocument>() : undefined;
  if (!asset || !isShopDocument(asset)) throw new Error(`Network response failed for asset ${id}`);
  answers.set(id, JSON.parse(asset.c_body ?? '{}'));
}

/**
 * The site's switches and settings for the app: those of one kind of asset, or all of them. An asset that cannot be read
 * stands for what it said last, and the record tells why.
 */
export async function fetchProductAssetContent(kind?: ProductContentAsset): Promise<ProductContent> {
  if (kind && !Object.values(ProductContentAsset).includes(kind)) throw new Error('Invalid value');

  const ids = env.app.dataSource.mobileSitePreference.filter((id) => !kind || id.includes(kind));
  const failures = await Promise.all(ids.map((id) => readOnce(id).then(() => undefined, wrapFailure)));
  const preferences: SitePreferences = Object.assign({}, ...ids.map((id) => answers.get(id)));
  return { ...productContentNormalizer(preferences), failure: failures.find(Boolean) };
}
