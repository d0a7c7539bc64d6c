import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';

export interface ProductIndexRouteData {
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
}

export type ListRef = RefObject<Pick<FlashListRef<unknown>, 'scrollToOffset' | 'scrollToIndex'> | null>;
