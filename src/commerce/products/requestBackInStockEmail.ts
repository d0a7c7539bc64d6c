import { AUTHORIZATION } from '@/commerce/client/headers';
import { plainFetch } from '@/commerce/client/plainFetch';
import { commerceDataSource } from '@/commerce/dataSource';
import { getNotifyMeURL } from '@/commerce/requests/getNotifyMeURL';
import { env } from '@/framework/env/env';

/** Signs an address up at the storefront. Development and staging builds call it without the shopper's session. */
export async function requestBackInStockEmail(...request: Parameters<typeof getNotifyMeURL>): Promise<void> {
  if (!/dev|staging/.test(env.app.envName)) {
    await commerceDataSource.addNotifyMe(...request);
    return;
  }

  const { ok, status } = await plainFetch(getNotifyMeURL(...request), {
    headers: { 'Content-Type': 'application/json', Authorization: AUTHORIZATION },
    credentials: 'omit',
  });
  if (!ok) throw new Error(`The back-in-stock sign-up was answered with status ${status}`);
}
