import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import { isTamsel } from '@/foundation/brand/isTamsel';

const DEEPEST_CATEGORY_PAGE = 2;

const pathOf = (id: string, hasPage: boolean) => (hasPage ? `/shop/${id}` : `/shop/pindex/${id}`);

/** Where a top-level category opens: on a page of its children when it has enough of them, else on its listing. */
export const getRootCategoryPath = ({ id, categories }: CategoryRecord): string =>
  pathOf(id, categories.length > (isTamsel() ? 0 : 2));

/** Where a category opens from another category's page. Deep in the tree, even a parent opens its listing. */
export const getSubcategoryPath = ({ id, categories, parentCategoryTree = [] }: NormalizedCategory): string =>
  pathOf(id, categories.length > 0 && parentCategoryTree.length <= DEEPEST_CATEGORY_PAGE);
