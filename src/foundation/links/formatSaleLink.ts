import { env } from '@/framework/env/env';
import { appLink } from './appLink';

/** The app link for one of the many forms of the storefront's sale addresses. */
export function formatSaleLink(url: string): string {
  if (url.startsWith(appLink('shop/'))) return url;

  const { urlScheme, siteName } = env.app;
  const path = url.startsWith(urlScheme)
    ? url.slice(urlScheme.length).replace('://', '/')
    : url.replace(siteName, '');
  // A query stays with the segment that it follows.
  const [, first, second = ''] = path.split('?', 2).join('?').split('/');
  if (first === undefined) return url;

  if (url.includes(`${siteName}/sale-`) || url.includes(appLink('sale-'))) return appLink(first);
  if (first.includes('sale')) return appLink('shop/sale');

  const viewAll = appLink(`shop/pindex/sale-${first}-view-all-mobile`);
  if (url.includes('/r/')) return `${viewAll}/r/${url.slice(url.lastIndexOf('/') + 1).split('?')[0]}`;
  if (second.includes('prefv1=')) return `${viewAll}/r/${first}?${second.split('?')[1] ?? ''}`;
  if (!first.includes('-')) return viewAll;

  const [division, category] = first.split('-');
  return appLink(`shop/pindex/${division}-sale-${category}`);
}
