import type { NormalizedProduct } from '@/commerce/records/product';
import { toProduct } from '@/foundation/destinations/product';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useOpenCYOInWebView } from './customizer/useOpenCYOInWebView';
import type { CrossSell } from './Recommendations/types';

/** Opens a product's page, or the designer for one that is made to the shopper's design. */
export function useOpenProduct(crossSell?: CrossSell): (product: NormalizedProduct) => void {
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  return (product) => {
    const { id, title, c_CategoryCode } = product;
    if (!openDesigner(product))
      void navigator.open(...toProduct(id, { title, category: c_CategoryCode, ...crossSell }));
  };
}
