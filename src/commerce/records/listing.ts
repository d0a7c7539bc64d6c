import type { NormalizedProduct, ProductRecord } from './product';

export interface PriceRange {
  min: number;
  max: number;
}

/** Refinement id to the chosen values. */
export type SelectedRefinements = Record<string, string[]>;

/** What a request can refine by: lists of values and, under "priceRange", a range. */
export type QueryRefinements = Record<string, string[] | string | PriceRange>;

export interface ProductQuery<Refinements extends QueryRefinements = SelectedRefinements> {
  categoryId?: string;
  keyword?: string;
  refinements?: Refinements;
  /** The id of a sorting option. */
  sortBy?: string;
  /** The page size. It is text when it came from a link. */
  limit?: number | string;
  /** Counted from 1. */
  page?: number;
  expand?: string[];
  nextCursor?: string;
  prevCursor?: string;
  productIds?: string[];
  handle?: string;
  gridBreak?: boolean;
}

export interface SortingOption {
  id: string;
  title: string;
}

export interface RefinementValue {
  value: string;
  title: string;
  count?: number;
}

export interface ProductIndexRefinement {
  id: string;
  title: string;
  values: RefinementValue[];
}

/** The first-stage record of a listing. */
export interface ProductIndexRecord<Product = ProductRecord> {
  products: Product[];
  total?: number;
  /** The query's page size; absent when the query set none. */
  limit?: number | string;
  page: number;
  keyword?: string;
  sortingOptions?: SortingOption[];
  selectedSortingOption?: string;
  refinements?: ProductIndexRefinement[];
  selectedRefinements?: SelectedRefinements;
  hasNextPage: boolean;
  hasPrevPage: boolean;
}

export interface ProductIndex extends ProductIndexRecord<NormalizedProduct> {
  fullCategoryId?: string;
  /** The selected category's label. */
  title?: string;
}

/** What a listing can be filtered and sorted by. */
export interface FiltersAvailability {
  keyword?: string;
  fullCategoryId?: string;
  total?: number;
  sortingOptions: SortingOption[];
  refinements: ProductIndexRefinement[];
}

export interface SearchSuggestion {
  query: string;
  brandSuggestions?: { brands?: { title: string }[]; suggestedPhrases?: string[] };
  categorySuggestions?: {
    categories?: { categoryId: string; title: string }[];
    suggestedPhrases?: string[];
  };
  customSuggestions?: { customSuggestions?: { title: string }[] };
  productSuggestions?: {
    products?: { productId: string; title: string }[];
    suggestedPhrases?: string[];
  };
}
