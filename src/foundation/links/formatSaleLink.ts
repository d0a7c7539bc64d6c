import { env } from '@/framework/env/env';
import { appLink } from './appLink';

/** The app's own paths that go on with an id, which may begin with "sale". */
const OWN_PATHS = new Set(['shop', 'pindex', 'product', 'for-you', 'discover', 'feed', 'core', 'snap']);

/** The app link for one of the many forms of the storefront's sale addresses. */
export function formatSaleLink(url: string): string {
  const { urlScheme, siteName } = env.app;
  const isAppLink = url.startsWith(urlScheme);
  const path = isAppLink
    ? url.slice(urlScheme.length).replace('://', '/')
    : url.replace(siteName, '').replace(siteName.replace('//www.', '//'), '');
  // A query stays with the segment that it follows.
  const [, first, second = ''] = path.split('?', 2).join('?').split('/');
  if (first === undefined || (isAppLink && OWN_PATHS.has(first))) return url;

  if (first.startsWith('sale-')) return appLink(first);
  if (first.includes('sale')) return appLink('shop/sale');

  const viewAll = appLink(`shop/pindex/sale-${first}-view-all-mobile`);
  if (url.includes('/r/')) return `${viewAll}/r/${url.slice(url.lastIndexOf('/') + 1).split('?')[0]}`;
  if (second.includes('prefv1=')) return `${viewAll}/r/${first}?${second.split('?')[1] ?? ''}`;
  if (!first.includes('-')) return viewAll;

  const [division, category] = first.split('-');
  return appLink(`shop/pindex/${division}-sale-${category}`);
}
