/*
 * Types product search in both directions: the parameters sent, the page of hits that comes back
 * with its refinements and sorting options, and the suggestions for a query. Refinements go out as
 * numbered parameters, while the result lists the chosen ones by attribute id.
 */
import type { ImageDocument, PriceBookAmounts, VariationAttributeDocument } from './product';

export interface ProductSearchHitDocument {
  product_id: string;
  product_name?: string;
  currency?: string;
  price?: number;
  prices?: PriceBookAmounts;
  orderable?: boolean;
  image?: ImageDocument;
  variation_attributes?: VariationAttributeDocument[];
}

export interface RefinementValueDocument {
  value?: string;
  label?: string;
  hit_count?: number;
  /** Sub-categories, in the category refinement. */
  values?: RefinementValueDocument[];
}

export interface RefinementDocument {
  attribute_id: string;
  label?: string;
  values?: RefinementValueDocument[];
}

export interface SortingOptionDocument {
  id?: string;
  label?: string;
}

export interface ProductSearchResult {
  query?: string;
  /**
   * Concerns this page, `total` the whole search: start 24 plus count 24 out of 60 leaves 12 to
   * fetch.
   */
  count?: number;
  start?: number;
  total?: number;
  next?: string;
  previous?: string;
  hits?: ProductSearchHitDocument[];
  refinements?: RefinementDocument[];
  /** Attribute id to the chosen values, joined by "|". */
  selected_refinements?: Record<string, string>;
  sorting_options?: SortingOptionDocument[];
  selected_sorting_option?: string;
}

export interface SuggestionGroupDocument {
  suggested_phrases?: { phrase?: string }[];
}

export interface SearchSuggestionResult {
  query?: string;
  brand_suggestions?: SuggestionGroupDocument & { brands?: string[] };
  category_suggestions?: SuggestionGroupDocument & { categories?: { id?: string; name?: string }[] };
  /**
   * The list sits one level down under the same name, so it is read as
   * `custom_suggestions?.custom_suggestions`.
   */
  custom_suggestions?: { custom_suggestions?: string[] };
  product_suggestions?: SuggestionGroupDocument & {
    products?: { product_id?: string; product_name?: string }[];
  };
}

export interface ProductSearchParams {
  /**
   * Admits `refine_1` or `refine_2`; a key such as `refine_color` does not fit the type.
   */
  [refinement: `refine_${number}`]: string;
  count: number;
  start?: number;
  q?: string;
  sort?: string;
  expand?: string;
  orderable_only?: boolean;
}
