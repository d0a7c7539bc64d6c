import type { NormalizedProduct } from '@/commerce/records/product';

/** How the shopper came to a product. Its page reports this with the page view. */
export interface CrossSell {
  productFindingMethod?: string;
  xSellType?: string;
}

/** A product page's you-may-also-like settings. */
export interface YmalPreferences extends CrossSell {
  /** The first is the page's master product. */
  productIds?: string[];
  /** Products that the page loaded itself, shown in place of the stored ones. */
  externalProducts?: NormalizedProduct[];
  /** Holds back every request. */
  disableUpdatingProducts?: boolean;
}
