/*
 * Completes a category with the attributes that people type by hand in the backend. They are read
 * through `readRecord`, so a broken one is left out while the others still arrive. Brand rules
 * decide whether children off the menu are hidden and whether quick filters exist. The most
 * involved attribute is a set of storefront parameters, which becomes a product query.
 */
import { type EditedReader, jsonOf, mapOf, readRecord, record, text } from '@/commerce/normalizers/edited';
import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import type { ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import type { CategoryDocument } from '@/commerce/wire/category';
import { brandRules } from '@/foundation/brand/brandRules';
import { isEmptyObj } from '@/foundation/utils/emptiness';

/** True and false are easily typed without their quotes. */
const parameter: EditedReader<string> = (value, name) =>
  text(typeof value === 'boolean' ? String(value) : value, name);

/**
 * Reads the parameters of a storefront address, whose refinements are pairs "prefn1", "prefv1" and so on. Without any, and
 * without a category, they would list the whole shop.
 */
const alternativeQuery: EditedReader<ProductQuery> = (value, name) => {
  const params = jsonOf(mapOf(parameter))(value, name);
  if (!params) return undefined;

  const refinements: SelectedRefinements = {};
  // The number at the end of a key joins the two halves of a pair: "prefn1" gives "1", which finds
  // the id "brand" in `prefn1` and its value in `prefv1`. Both halves lead here, and the second
  // visit writes the same entry again. Keys such as "cgid" leave no number and are passed over.
  for (const key of Object.keys(params)) {
    const number = key.replace(/^\D+/, '');
    const id = params[`prefn${number}`];
    const value = params[`prefv${number}`];
    if (number && id && value !== undefined) refinements[id] = [value];
  }
  // A sort order alone is not enough: {"srule": "new"} gives no query.
  if (!params.cgid && isEmptyObj(refinements)) return undefined;
  return { categoryId: params.cgid, sortBy: params.srule, refinements };
};

/**
 * The menu flags are on the document's children only, so the records are matched to them by id.
 * Where the brand hides children, a document that lists none leaves none.
 */
function menuChildren(document: CategoryDocument, { categories }: CategoryRecord): CategoryRecord[] {
  if (!brandRules.hidesCategoriesOffTheMenu) return categories;
  const shown = document.categories?.filter((child) => child.c_showInMenu && !child.c_Private) ?? [];
  return categories.filter(({ id }) => shown.some((child) => child.id === id));
}

/**
 * Quick filters need both the brand's rule and the category's own switch. `hidden` compares with
 * `true` itself, so a typed text such as "true" leaves the category visible.
 */
export function finishCategory(document: CategoryDocument, category: CategoryRecord): NormalizedCategory {
  const hasQuickFilters = brandRules.hasQuickFilters && document.c_enableQuickFilterForMobile;
  const tree = document.parent_category_tree;
  const attributes = readRecord(document, `The category ${document.id}`);
  return {
    ...category,
    categories: menuChildren(document, category),
    quickFilterAttr: hasQuickFilters
      ? attributes.read('c_quickFilterTypeForMobile', jsonOf(record))?.read('type', text)
      : undefined,
    enableGridBreak: Boolean(document.c_enableGridBreak),
    gridBreakAttribute: document.c_enableGridBreak ? attributes.read('c_gridBreakByAttr', text) : null,
    gridDisplayFormat: attributes.read('c_gridDisplayFormat', text),
    alternativeQuery: attributes.read('c_mobileAlternativeURL', alternativeQuery),
    hidden: document.c_isNotmobileAppCategory === true,
    parentCategoryTree: tree?.length ? tree.map(({ id, name }) => ({ id, name })) : undefined,
  };
}
