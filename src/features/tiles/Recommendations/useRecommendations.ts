import xor from 'lodash/xor';
import { useEffect, useRef, useState } from 'react';
import type { RecommenderKey } from '@/commerce/recommendations/types';
import type { NormalizedProduct } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { fetchRecommendedProducts } from '@/state/product/recommendations';
import { getRecommendedProductsSelector } from '@/state/selectors/product';
import type { RecommendationsEntry } from '@/state/types';
import type { YmalPreferences } from './types';

export interface RecommendationsRequest extends YmalPreferences {
  recommenderKey: RecommenderKey;
  categoryId?: string;
}

const productIdsIsEqual = (ids: string[], previousProductIds?: string[]) =>
  xor(ids, previousProductIds).length === 0;

function needsRequest(key: RecommenderKey, entry?: RecommendationsEntry, productIds: string[] = []) {
  if (entry?.noRecommendationResults) return false;
  if (!entry?.recommendations?.length) return true;
  const followsProducts = key !== 'PDP' && key !== 'SEARCH_NULL' && productIds.length > 0;
  return followsProducts && !productIdsIsEqual(productIds, entry.requestProductIds);
}

/** The products recommended for a place, asked for when they are missing or stale. Nothing while they load. */
export function useRecommendations(request: RecommendationsRequest): NormalizedProduct[] | undefined {
  const { recommenderKey, productIds, categoryId, externalProducts, disableUpdatingProducts } = request;
  const dispatch = useAppDispatch();
  const entry = useAppSelector(getRecommendedProductsSelector(recommenderKey, productIds, categoryId));
  const [isLoading, setLoading] = useState(false);
  // Each subject is checked once, so that a failed request is not repeated without end.
  const checkedSubject = useRef<string>(undefined);

  useEffect(() => {
    const subject = JSON.stringify([recommenderKey, productIds, categoryId]);
    if (disableUpdatingProducts || isLoading || subject === checkedSubject.current) return;
    checkedSubject.current = subject;
    if (!needsRequest(recommenderKey, entry, productIds)) return;

    setLoading(true);
    fetchRecommendedProducts(dispatch, recommenderKey, productIds, categoryId)
      .catch(logError)
      .finally(() => setLoading(false));
  }, [dispatch, recommenderKey, productIds, categoryId, disableUpdatingProducts, isLoading, entry]);

  return isLoading ? undefined : (externalProducts ?? entry?.recommendations);
}

/** What a product page's own carousel shows. Asks for nothing. */
export function usePageRecommendations(ymal?: YmalPreferences): NormalizedProduct[] | undefined {
  const entry = useAppSelector(getRecommendedProductsSelector('PDP', ymal?.productIds));
  return ymal?.externalProducts ?? entry?.recommendations;
}
