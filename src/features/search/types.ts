import type { ProductQuery } from '@/commerce/records/listing';

/** A suggestion, a recent search, or whatever else the shopper chose to look for. */
export interface SearchResultItem {
  title: string;
  productId?: string;
  categoryId?: string;
  query?: string;
}

/** Where a search leads. */
export interface SearchModalResult {
  url: string;
  title?: string;
  /** The product is loaded first: it may belong in the designer rather than on a product page. */
  productId?: string;
  searchProductQuery?: ProductQuery;
  productFindingMethod?: 'search' | 'search/suggestion';
  openBarcodeScanner?: boolean;
}

export interface SearchOutcomes {
  resolveModal: (result: SearchModalResult) => void;
  /** Closes the search without a result. */
  rejectModal: () => void;
}
