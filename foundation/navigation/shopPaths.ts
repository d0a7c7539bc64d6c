/*
 * Picks the path on which shopping starts: the shop tab while its feature is on, otherwise the
 * product index of a default category.
 */
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

export const TamselCategories = {
  App: 'tamsel-app',
  Men: 'tamsel-app-men',
  Home: 'tamsel-app-home',
  MenShopAll: 'men-shop-all',
} as const;

export const defaultPIPCategory = TamselCategories.MenShopAll;

export function getDefaultShopPath(withSlash = false): string {
  // With the feature off this gives shop/pindex/men-shop-all, with a leading slash only on
  // request.
  const path = featureEnabled(Features.SHOP_TAB) ? 'shop' : `shop/pindex/${defaultPIPCategory}`;
  return withSlash ? `/${path}` : path;
}
