/*
 * Draws the carousels in a fixed order: the look, the recommendations, then the recently viewed
 * products. The look follows the selected product, the recommendations follow the original one,
 * and the recently viewed list is given the ids of both.
 */
import { memo } from 'react';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';
import { LookProducts } from '@/features/tiles/Recommendations/LookProducts';
import { RecentlyViewedContainer } from '@/features/tiles/Recommendations/RecentlyViewedContainer';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { type PageSubject, useLookProducts, useYmalPreferences } from './relatedLists';

interface Props extends PageSubject {
  selectedProduct: NormalizedProduct;
}

/** The carousels at the end of the page. Choosing a colour or a size does not redraw them. */
export const RelatedProducts = memo(function RelatedProducts({ selectedProduct, ...page }: Props) {
  const { originalProduct } = page;
  // Empty without ids, while the first request runs and when that fails, so the look then takes no
  // room.
  const lookProducts = useLookProducts(selectedProduct.c_lookProductIDs);
  // `page` is a new object on each render, but the hook memoizes on the master id and the fetched
  // list, so the carousel's preferences keep their identity.
  const ymal = useYmalPreferences(page);

  return (
    <>
      {lookProducts.length > 0 && <LookProducts lookProducts={lookProducts} />}
      <YmalCarousel {...ymal} recommenderKey="PDP" productFindingMethod="cross-sell" xSellType="YMAL" />
      <RecentlyViewedContainer
        pdpProductId={originalProduct.id}
        pdpMasterProductId={getMasterIdForPdp(originalProduct)}
        pdpSelectedProductId={selectedProduct.id}
        pdpSelectedMasterProductId={getMasterIdForPdp(selectedProduct)}
      />
    </>
  );
});
