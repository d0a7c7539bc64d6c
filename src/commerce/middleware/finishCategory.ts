import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import type { ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import type { CategoryDocument } from '@/commerce/wire/category';
import { brandRules } from '@/foundation/brand/brandRules';
import { parseDocument } from '@/platform/http/parseDocument';

/** Merchandisers type these attributes by hand, so one that is not JSON counts as not set. */
function parseAttribute(text?: string): Record<string, string | undefined> | undefined {
  try {
    return (text && parseDocument(text)) || undefined;
  } catch {
    return undefined;
  }
}

/** Reads the parameters of a storefront address, whose refinements are pairs "prefn1", "prefv1" and so on. */
function alternativeQuery(text?: string): ProductQuery | undefined {
  const params = parseAttribute(text);
  if (!params) return undefined;

  const refinements: SelectedRefinements = {};
  for (const key of Object.keys(params)) {
    const number = key.replace(/^\D+/, '');
    const id = params[`prefn${number}`];
    const value = params[`prefv${number}`];
    if (number && id && value !== undefined) refinements[id] = [value];
  }
  return { categoryId: params.cgid, sortBy: params.srule, refinements };
}

function menuChildren(document: CategoryDocument, { categories }: CategoryRecord): CategoryRecord[] {
  if (!brandRules.hidesCategoriesOffTheMenu) return categories;
  const shown = document.categories?.filter((child) => child.c_showInMenu && !child.c_Private) ?? [];
  return categories.filter(({ id }) => shown.some((child) => child.id === id));
}

export function finishCategory(document: CategoryDocument, category: CategoryRecord): NormalizedCategory {
  const hasQuickFilters = brandRules.hasQuickFilters && document.c_enableQuickFilterForMobile;
  const tree = document.parent_category_tree;
  return {
    ...category,
    categories: menuChildren(document, category),
    quickFilterAttr: hasQuickFilters ? parseAttribute(document.c_quickFilterTypeForMobile)?.type : undefined,
    enableGridBreak: Boolean(document.c_enableGridBreak),
    gridBreakAttribute: document.c_enableGridBreak ? document.c_gridBreakByAttr : null,
    gridDisplayFormat: document.c_gridDisplayFormat,
    alternativeQuery: alternativeQuery(document.c_mobileAlternativeURL),
    hidden: document.c_isNotmobileAppCategory === true,
    parentCategoryTree: tree?.length ? tree.map(({ id, name }) => ({ id, name })) : undefined,
  };
}
