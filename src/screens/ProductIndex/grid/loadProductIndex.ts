/*
 * Gets one page from one of three sources: the products named by ids, an answer that was requested
 * ahead, or a new request. Whichever it is, products without pictures get their fallback image at
 * the end.
 */
import type { FirstPage } from '@/commerce/categories/askForListing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { isEqual } from '@/foundation/utils/isEqual';
import { emptyResult, getFilteredProducts } from './pages';

/** One page of a grid's products. */
export async function loadProductIndex(
  query: ProductQuery,
  category?: NormalizedCategory,
  chunkSize?: number,
  early?: FirstPage,
): Promise<ProductIndex> {
  // Ids win over an early answer, and their result has no next page. An early answer counts only
  // if its query equals this one.
  const listing = query.productIds
    ? { ...emptyResult(query), products: await commerceDataSource.fetchProducts(query.productIds) }
    : await (early && isEqual(early.query, query)
        ? early.answer
        : commerceDataSource.fetchProductIndex(query, category, chunkSize));

  return { ...listing, products: getFilteredProducts(listing.products) };
}
