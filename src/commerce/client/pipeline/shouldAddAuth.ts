import { GIFT_CARD_BALANCE_URL, ORDER_HISTORY_URL } from '@/commerce/client/storefront';
import type { CommerceRequest } from '@/commerce/client/types';
import { getEmailPassword } from '@/commerce/storage/credentials';
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import { env } from '@/framework/env/env';

const { apiConfig, mobileSitePreference } = env.app.dataSource;

/** Compared as whole texts: the same address with a query does get a token. */
const TOKENLESS_URLS: ReadonlySet<unknown> = new Set([
  '/customers/auth',
  '/sessions',
  '/reference',
  ORDER_HISTORY_URL,
  GIFT_CARD_BALANCE_URL,
  `${apiConfig.endpoint}content/${mobileSitePreference.join(',')}`,
  `${apiConfig.endpoint}content/${DEFAULT_RETURN_DESCRIPTION_ASSET_ID}`,
]);

/** A member's token goes on open requests too, as prices and promotions depend on who asks. */
export async function shouldAddAuth({ url, headers }: CommerceRequest): Promise<boolean> {
  if (!url || TOKENLESS_URLS.has(url)) return false;
  return Boolean(headers?.Authorization || (await getEmailPassword()));
}
