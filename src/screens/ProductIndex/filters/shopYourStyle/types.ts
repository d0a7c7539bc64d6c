/*
 * Shape of a listing as the shop-your-style filters read it: its refinements, the current
 * selection, the query's category or keyword, and whether the brands option is skipped.
 */
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndexRefinement, SelectedRefinements } from '@/commerce/records/listing';
import type { StyleQuizDivisionKeys } from '@/commerce/styleQuiz/types';

/** The listing as the filter modal has it. */
export interface StyledListing extends StyleQuizDivisionKeys {
  categoryId?: string;
  productIndexKeyword?: string;
  selectedCategory?: NormalizedCategory;
  refinements: ProductIndexRefinement[];
  /**
   * While undefined, the styles' count is requested even if a style is selected.
   */
  productsTotalCount?: number;
  selectedFilters: SelectedRefinements;
  skipMyBrandsOption: boolean;
}
