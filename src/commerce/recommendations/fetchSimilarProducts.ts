/*
 * Asks the similar-items service for the ids of products like the given one, then loads those
 * products from the shop's own data source.
 */
import { stringify } from 'qs';
import { plainFetch } from '@/commerce/client/plainFetch';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { env } from '@/framework/env/env';
import type { Recommendation } from './types';

export async function fetchSimilarProducts(productId: string): Promise<NormalizedProduct[]> {
  const { endpoint, clientId } = env.app.similarItems;
  const query = stringify({ products: productId, clientId });
  const answer = await plainFetch(`${endpoint}similar-items?${query}`, { method: 'POST' });
  const ids = answer.json<{ recs: Recommendation[] }>().recs.map(({ id }) => id);
  // Without ids the shop is not asked at all, and the result is an empty list.
  return ids.length > 0 ? commerceDataSource.fetchProducts(ids) : [];
}
