import { commerceDataSource } from '@/commerce/dataSource';
import type { CategoryRecord, NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { doNothing } from '@/foundation/utils/noop';

export interface FirstPage {
  query: ProductQuery;
  answer: Promise<ProductIndex>;
}

/** Whether the listing is the category's own products, and they come in one piece. */
export const listsItself = ({ enableGridBreak, alternativeQuery }: NormalizedCategory) =>
  !enableGridBreak && !alternativeQuery;

/** Asks for a listing's first products before its screen opens, unless they come in sections. */
export function askForListing(category: NormalizedCategory): FirstPage | undefined {
  if (category.enableGridBreak) return undefined;
  const query = { categoryId: category.id };
  const answer = commerceDataSource.fetchProductIndex(query, category);
  // A failure may come before the screen that shows it.
  answer.catch(doNothing);
  return { query, answer };
}

/**
 * A category without children nearly always lists itself, so its products are asked for beside its record
 * rather than after it. Only the record can confirm it.
 */
export const expectListing = (outline: CategoryRecord) =>
  outline.categories.length === 0
    ? askForListing({ ...outline, enableGridBreak: false, hidden: false })
    : undefined;
