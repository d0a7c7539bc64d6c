import isEqual from 'lodash/isEqual';
import { searchSuccessAnalyticsEvent } from '@/analytics/events/listing';
import type { FirstPage } from '@/commerce/categories/askForListing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { emptyResult, getFilteredProducts } from './pages';

/** One page of a grid's products. */
export async function loadProductIndex(
  query: ProductQuery,
  category?: NormalizedCategory,
  chunkSize?: number,
  early?: FirstPage,
): Promise<ProductIndex> {
  const listing = query.productIds
    ? { ...emptyResult(query), products: await commerceDataSource.fetchProducts(query.productIds) }
    : await (early && isEqual(early.query, query)
        ? early.answer
        : commerceDataSource.fetchProductIndex(query, category, chunkSize));

  // A field that was cleared is still there, so going back to the plain search does not count again.
  const isPlainSearch = !('sortBy' in query || 'refinements' in query);
  if (query.keyword && listing.total && isPlainSearch) searchSuccessAnalyticsEvent(query.keyword);

  return { ...listing, products: getFilteredProducts(listing.products) };
}
