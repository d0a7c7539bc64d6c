import type { FirstPage } from '@/commerce/categories/askForListing';
import type { ProductQuery } from '@/commerce/records/listing';
import { type PDPRouteData, productPath } from '@/foundation/destinations/product';
import { HOME_PATH } from '@/foundation/navigation/homePath';
import { getDefaultShopPath } from '@/foundation/navigation/shopPaths';
import { path } from '@/foundation/utils/path';
import type { Destination } from './destination';

export interface CategoryRouteData {
  title: string;
  categoryId: string;
  levels: 2 | 3;
}

export interface ListingRouteData {
  title: string;
  /** Wins over the path's category. */
  categoryId: string;
  categoryDetails: unknown;
  /** Wins, field by field, over everything else. */
  productQuery: ProductQuery;
  fromSearch: boolean;
  /** The rows of products that the shopper had seen before "View all". */
  routeProductsRowsOffset: number;
  viewAllDynatraceAction: unknown;
  takeFirstPage: () => FirstPage | undefined;
}

export const toHome = (): Destination => [`/${HOME_PATH}`];

export const toShop = (): Destination => [getDefaultShopPath(true)];

/** A category opens on a page of its children, or else on its listing. */
export const categoryPath = (id: string, hasPage: boolean): string =>
  hasPage ? path`/shop/${id}` : path`/shop/pindex/${id}`;

/** Takes what `categoryPath` gives, and the data of either screen. */
export const toCategory = (
  pathOfCategory: string,
  data: Partial<CategoryRouteData & ListingRouteData>,
): Destination => [pathOfCategory, data];

/** A listing whose path carries its query. */
export const toListing = (pathWithQuery: string, data?: Partial<ListingRouteData>): Destination => [
  pathWithQuery,
  data,
];

export const searchResultPath = (productId: string | undefined, query: string): string =>
  productId ? `/shop${productPath(productId)}` : `/shop/pindex?${query}`;

/** A search leads to a product or to a listing. */
export const toSearchResult = (url: string, data: PDPRouteData & Partial<ListingRouteData>): Destination => [
  url,
  data,
];

export const toScanner = (): Destination => ['/scan'];
