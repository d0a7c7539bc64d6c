/*
 * Serves recommendations from the store and fetches them through a query whose own result is not
 * used. The request writes to the store, the selector picks the entry for the same key, products
 * and category, and the hook returns that entry's products. Because the store is the source,
 * needsRequest looks at the entry, not at the query's cache, to decide whether to ask.
 */
import { useQuery } from '@tanstack/react-query';
import { xor } from 'es-toolkit/array/xor';
import type { RecommenderKey } from '@/commerce/recommendations/types';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { fetchRecommendedProducts } from '@/state/product/recommendations';
import { getRecommendedProductsSelector } from '@/state/selectors/product';
import type { RecommendationsEntry } from '@/state/types';
import type { YmalPreferences } from './types';

export interface RecommendationsRequest extends YmalPreferences {
  recommenderKey: RecommenderKey;
  categoryId?: string;
}

/**
 * Order does not count: ['a', 'b'] against ['b', 'a'] leaves xor empty, so they are equal. A
 * missing earlier list counts as empty.
 */
const productIdsIsEqual = (ids: string[], previousProductIds: string[] = []) =>
  xor(ids, previousProductIds).length === 0;

function needsRequest(key: RecommenderKey, entry?: RecommendationsEntry, productIds: string[] = []) {
  // Must come before the length check, or an answer known to be empty would be asked for again.
  if (entry?.noRecommendationResults) return false;
  if (!entry?.recommendations?.length) return true;
  // For the other keys, an entry fetched for ['a'] is stale once the ids are ['a', 'b']. PDP and
  // SEARCH_NULL keep what they have, as does a request without ids.
  const followsProducts = key !== 'PDP' && key !== 'SEARCH_NULL' && productIds.length > 0;
  return followsProducts && !productIdsIsEqual(productIds, entry.requestProductIds);
}

/** The products recommended for a place, asked for when they are missing or stale. Nothing while they load. */
export function useRecommendations(request: RecommendationsRequest): NormalizedProduct[] | undefined {
  const { recommenderKey, productIds, categoryId, externalProducts, disableUpdatingProducts } = request;
  const dispatch = useAppDispatch();
  const entry = useAppSelector(getRecommendedProductsSelector(recommenderKey, productIds, categoryId));
  const load = () => fetchRecommendedProducts(dispatch, recommenderKey, productIds, categoryId);
  useReadAgain(disableUpdatingProducts ? undefined : entry, load);
  const { isFetching } = useQuery({
    queryKey: ['recommendations', recommenderKey, productIds, categoryId],
    queryFn: load,
    enabled: !disableUpdatingProducts && needsRequest(recommenderKey, entry, productIds),
    // The store keeps the answer, and may have been given another one since.
    staleTime: 0,
  });
  // While the query runs, even external products are held back. When updating is disabled the
  // query stays idle, so stored or external products show at once.
  return isFetching ? undefined : (externalProducts ?? entry?.recommendations);
}

/** What a product page's own carousel shows. Asks for nothing. */
export function usePageRecommendations(ymal?: YmalPreferences): NormalizedProduct[] | undefined {
  // Reads the entry that useRecommendations fills for 'PDP' with the same ids and no category, so
  // it stays undefined until such a request has been made.
  const entry = useAppSelector(getRecommendedProductsSelector('PDP', ymal?.productIds));
  return ymal?.externalProducts ?? entry?.recommendations;
}
