/*
 * Defines the cached reads behind a listing, keyed by category id and by the whole query, so each
 * changed query has its own entry.
 */
import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductQuery } from '@/commerce/records/listing';

export const categoryQuery = (id: string) =>
  queryOptions({
    queryKey: ['listingCategory', id],
    queryFn: () => commerceDataSource.fetchCategory(id, { levels: 3 }),
  });

/** The filters, sorts and total of a listing's query. */
export const detailsQuery = (client: QueryClient, query: ProductQuery) =>
  queryOptions({
    queryKey: ['listingDetails', query],
    async queryFn() {
      // Takes the category from the cache when it is there. If loading it fails, the details fail
      // too.
      const category = query.categoryId
        ? await client.ensureQueryData(categoryQuery(query.categoryId))
        : undefined;
      return commerceDataSource.fetchProductIndexDetails(query, category);
    },
  });
