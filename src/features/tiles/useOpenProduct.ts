import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from './customizer/useOpenCYOInWebView';
import { isCustomizable } from './ProductTile/tileRules';
import { useOpenRecommendedProduct } from './Recommendations/useOpenRecommendedProduct';

/** Opens a product's page, or the designer for one that is made to order. */
export function useOpenProduct(): (product: NormalizedProduct) => void {
  const openPage = useOpenRecommendedProduct();
  const { openCustomizer } = useOpenCYOInWebView();
  return (product) => (isCustomizable(product) ? openCustomizer(product) : openPage(product));
}
