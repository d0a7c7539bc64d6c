/*
 * Passes the page's product data on to the closing carousels and loads nothing itself. The look
 * needs both its feature and at least one product, while the other two are rendered regardless.
 */
import { memo } from 'react';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import type { NormalizedProduct } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { CompleteTheLook, RecentlyViewed, YmalCarousel } from '@/src/components/ProductPage/extras';
import type { PDPModel } from '@/src/components/ProductPage/usePDP';

/**
 * `memo` compares these props by identity. Redraws are skipped only while the parent passes the
 * same `lookProducts`, `ymal` and product objects, so building one of them anew on each render
 * would undo it.
 */
interface Props extends Pick<PDPModel, 'originalProduct' | 'lookProducts' | 'ymal'> {
  selectedProduct: NormalizedProduct;
}

/** The carousels at the end of the page. Choosing a colour or a size does not redraw them. */
export const RelatedProducts = memo(function RelatedProducts(props: Props) {
  const { originalProduct, selectedProduct, lookProducts, ymal } = props;

  return (
    <>
      {featureEnabled(Features.COMPLETE_THE_LOOK) && lookProducts.length > 0 && (
        <CompleteTheLook lookProducts={lookProducts} />
      )}
      <YmalCarousel {...ymal} />
      <RecentlyViewed
        pdpProductId={originalProduct.id}
        pdpMasterProductId={getMasterIdForPdp(originalProduct)}
        pdpSelectedProductId={selectedProduct.id}
        pdpSelectedMasterProductId={getMasterIdForPdp(selectedProduct)}
      />
    </>
  );
});
