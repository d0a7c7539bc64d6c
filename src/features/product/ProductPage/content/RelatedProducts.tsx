import { memo } from 'react';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { PDPModel } from '@/features/product/ProductPage/usePDP';
import { LookProducts } from '@/features/tiles/Recommendations/LookProducts';
import { RecentlyViewedContainer } from '@/features/tiles/Recommendations/RecentlyViewedContainer';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';

interface Props extends Pick<PDPModel, 'originalProduct' | 'lookProducts' | 'ymal'> {
  selectedProduct: NormalizedProduct;
}

/** The carousels at the end of the page. Choosing a colour or a size does not redraw them. */
export const RelatedProducts = memo(function RelatedProducts(props: Props) {
  const { originalProduct, selectedProduct, lookProducts, ymal } = props;

  return (
    <>
      {lookProducts.length > 0 && <LookProducts lookProducts={lookProducts} />}
      <YmalCarousel {...ymal} productFindingMethod="cross-sell" xSellType="YMAL" />
      <RecentlyViewedContainer
        pdpProductId={originalProduct.id}
        pdpMasterProductId={getMasterIdForPdp(originalProduct)}
        pdpSelectedProductId={selectedProduct.id}
        pdpSelectedMasterProductId={getMasterIdForPdp(selectedProduct)}
      />
    </>
  );
});
