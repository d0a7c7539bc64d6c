/*
 * Chooses the shop's categories and its start path by brand and feature.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

export const TamselCategories = {
  App: 'tamsel-app',
  Men: 'tamsel-app-men',
  Home: 'tamsel-app-home',
  MenShopAll: 'men-shop-all',
} as const;

/** The category that holds the brand's whole catalogue. */
export const defaultRootCategory = getBrandObject<string>({
  vevozadurodu: 'root',
  tamsel: TamselCategories.App,
});

export const defaultPIPCategory = TamselCategories.MenShopAll;

/**
 * With the shop tab the path is "shop"; without it, the listing "shop/pindex/men-shop-all" is
 * opened directly. The default has no leading slash, as `appLink` expects.
 */
export function getDefaultShopPath(withSlash = false): string {
  const path = featureEnabled(Features.SHOP_TAB) ? 'shop' : `shop/pindex/${defaultPIPCategory}`;
  return withSlash ? `/${path}` : path;
}
