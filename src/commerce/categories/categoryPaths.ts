import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { categoryPath } from '@/foundation/destinations/browsing';

const DEEPEST_CATEGORY_PAGE = 2;

/** Where a top-level category opens: on a page of its children when it has enough of them, else on its listing. */
export const getRootCategoryPath = ({ id, categories }: CategoryRecord): string =>
  categoryPath(id, categories.length > getBrandObject({ vevozadurodu: 2, tamsel: 0 }));

/** Where a category opens from another category's page. Deep in the tree, even a parent opens its listing. */
export const getSubcategoryPath = ({ id, categories, parentCategoryTree = [] }: NormalizedCategory): string =>
  categoryPath(id, categories.length > 0 && parentCategoryTree.length <= DEEPEST_CATEGORY_PAGE);
