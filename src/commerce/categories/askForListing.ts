import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { doNothing } from '@/foundation/utils/noop';

export interface FirstPage {
  query: ProductQuery;
  answer: Promise<ProductIndex>;
}

/** Asks for a listing's first products before its screen opens, unless they come in sections. */
export function askForListing(category: NormalizedCategory): FirstPage | undefined {
  if (category.enableGridBreak) return undefined;
  const query = { categoryId: category.id };
  const answer = commerceDataSource.fetchProductIndex(query, category);
  // A failure may come before the screen that shows it.
  answer.catch(doNothing);
  return { query, answer };
}
