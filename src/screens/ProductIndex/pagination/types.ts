import type { ProductIndex } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';

export interface PaginationProps {
  productIndexData: ProductIndex;
  /** The products held back from the grid. */
  paginationProducts: NormalizedProduct[];
  /** Rejects when the next page cannot be loaded. */
  loadMore: () => Promise<void>;
  viewAll: () => void;
  isLoadingMore?: boolean;
  viewAllLoading?: boolean;
}
