import type { ProductQuery } from './listing';

/** The first-stage record of a category, and the form of every category's children. */
export interface CategoryRecord {
  id: string;
  title: string;
  handle: string;
  categories: CategoryRecord[];
  pageTitle?: string;
  pageDescription?: string;
  parentId?: string;
}

export interface NormalizedCategory extends CategoryRecord {
  /** The refinement offered as quick filters. */
  quickFilterAttr?: string;
  enableGridBreak: boolean;
  /** The attribute by whose values the listing is split into sections. */
  gridBreakAttribute?: string | null;
  gridDisplayFormat?: string;
  /** The listing to show in place of the category's own. */
  alternativeQuery?: ProductQuery;
  hidden: boolean;
  /** From the top of the tree down to this category. */
  parentCategoryTree?: { id: string; name?: string }[];
}
