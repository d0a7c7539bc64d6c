/*
 * Loads a product and hands the load to the product page, wrapped in a view that takes the swipe
 * handlers. What was chosen before the overlay opened comes in the props, and the rest from the
 * route's data. A view is reported when the loaded product changes and again when the component
 * appears.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { ProductPage } from '@/src/components/ProductPage/page/ProductPage';
import { useInitPDP } from '@/src/components/ProductPage/page/useInitPDP';
import { useReportProductView } from '@/src/components/ProductPage/page/useReportProductView';
import type { PDPRouteData } from '@/src/screens/PDP/types';
import type { AnimatedPDPProps } from './types';
import { useEdgeSwipe } from './useEdgeSwipe';

/** The product page inside the overlay. */
export function AnimatedPDP(props: AnimatedPDPProps) {
  // The `{}` lets the fields below read as undefined when nothing was preselected.
  const { componentId, externalProductId, preselectedProductData: preselected = {} } = props;
  const { productFindingMethod, xSellType } = preselected;
  const { addToBagFromWishlistMode, preselectedVariantID, productWebCategory } = useRouteData<PDPRouteData>();
  // `||` also passes over an empty variant id, so the route's id is used then.
  const load = useInitPDP(externalProductId, preselected.variantId || preselectedVariantID);
  const { originalProduct } = load;

  const reportProductView = useReportProductView({ productFindingMethod, productWebCategory, xSellType });
  // Does nothing while there is no product yet. A product with the id 123 is reported under
  // `/product/123`.
  const reportView = (product?: NormalizedProduct) => {
    if (product) reportProductView(product, `/product/${product.id}`);
  };
  // The effect event sees the values of the latest render without being a dependency, so a change
  // of finding method alone does not report the product again.
  const onProductChange = useEffectEvent(reportView);
  useEffect(() => onProductChange(originalProduct), [originalProduct]);
  // Covers a return to the page with the same product, when the effect above does not run again.
  useComponentDidAppear(componentId, () => reportView(originalProduct));

  return (
    <View {...useEdgeSwipe(props)} style={styles.page}>
      <ProductPage
        fromAnimatedScreen
        load={load}
        componentId={componentId}
        onBack={props.onCloseScreen}
        imageHeight={props.imageHeight}
        onImagesLoaded={props.onImagesLoaded}
        pdpHeroCarouseLayout={props.pdpHeroCarouseLayout}
        heroCarouselPrioritizeImageType={preselected.imageSceneGroupType}
        preselectedColorValue={preselected.colorValue}
        preselectedTamselFit={preselected.tamselFit}
        productFindingMethod={productFindingMethod}
        addToBagFromWishlistMode={addToBagFromWishlistMode}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
