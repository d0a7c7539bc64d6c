/*
 * Gives a carousel its press handler: it opens the product's page with title and category, plus
 * the cross-sell details if the caller has any.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { toProduct } from '@/foundation/destinations/product';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { CrossSell } from './types';

export function useOpenRecommendedProduct(crossSell?: CrossSell): (product: NormalizedProduct) => void {
  const navigator = useNavigator();
  return ({ id, title, c_CategoryCode }) =>
    void navigator.open(...toProduct(id, { title, category: c_CategoryCode, ...crossSell }));
}
