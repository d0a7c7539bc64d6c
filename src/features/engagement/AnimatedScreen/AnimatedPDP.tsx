/*
 * Hosts the product page in an overlay that opens with a flying picture. AnimatedPDP starts
 * loading at once but mounts LandedPage only when the animation has ended. LandedPage then adds
 * the edge swipe, feeds the page from the preselected and route data, and reports product views,
 * both for the first product and after a refresh.
 */
import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductPage } from '@/features/product/ProductPage/page/ProductPage';
import { type ProductLoad, useInitPDP } from '@/features/product/ProductPage/page/useInitPDP';
import { useReportProductView } from '@/features/product/ProductPage/page/useReportProductView';
import type { PDPRouteData } from '@/foundation/destinations/product';
import { productPath } from '@/foundation/destinations/product';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import type { AnimatedPDPProps } from './types';
import { useEdgeSwipe } from './useEdgeSwipe';

/**
 * Kept apart from the loading so that its hooks, the view report among them, do not run until the
 * picture has landed.
 */
function LandedPage({ load, ...props }: AnimatedPDPProps & { load: ProductLoad }) {
  // The preselection is optional, and the empty default lets the fields below be read as undefined
  // instead of throwing.
  const { componentId, preselectedProductData: preselected = {} } = props;
  const { productFindingMethod, xSellType } = preselected;
  const { addToBagFromWishlistMode, productWebCategory, preselectedPDPAmount } = useRouteData<PDPRouteData>();
  const { originalProduct } = load;

  const invokeScreenViewAnalyticsEvent = useReportProductView({
    productFindingMethod,
    productWebCategory,
    xSellType,
  });
  // Without a product there is no id to build a path from, so nothing is reported.
  const reportView = (product?: NormalizedProduct) => {
    if (product) invokeScreenViewAnalyticsEvent(product, productPath(product.id));
  };
  const hasLeft = useHasLeft();
  // The first report waits for the product to be loaded as well as for the screen to be in view.
  useWhenInView(originalProduct !== undefined, () => reportView(originalProduct));
  // Wraps the loader's refresh so that the page uses it as before while each successful refresh
  // also counts as a view. If the refresh rejects, the error passes to the page and no view is
  // reported.
  const refresh: ProductLoad['onRefreshOriginalProduct'] = async (variantId) => {
    const product = await load.onRefreshOriginalProduct(variantId);
    // Asked after the wait, because the shopper may have left in the meantime. The product is
    // returned either way.
    if (!hasLeft()) reportView(product);
    return product;
  };

  return (
    <View {...useEdgeSwipe(props)} style={styles.page}>
      <ProductPage
        fromAnimatedScreen
        load={{ ...load, onRefreshOriginalProduct: refresh }}
        componentId={componentId}
        headerBackButtonHandler={props.onCloseScreen}
        imageHeight={props.imageHeight}
        onImagesLoaded={props.onImagesLoaded}
        pdpHeroCarouseLayout={props.pdpHeroCarouseLayout}
        heroCarouselPrioritizeImageType={preselected.imageSceneGroupType}
        preselectedColorValue={preselected.colorValue}
        preselectedPDPAmount={preselectedPDPAmount}
        preselectedTamselFit={preselected.tamselFit}
        productFindingMethod={productFindingMethod}
        addToBagFromWishlistMode={addToBagFromWishlistMode}
      />
    </View>
  );
}

/** The product page inside the overlay. The product is fetched while its picture flies. */
export function AnimatedPDP(props: AnimatedPDPProps) {
  const { preselectedVariantID } = useRouteData<PDPRouteData>();
  // An empty variant id counts as missing here, so the route's variant is used in that case too.
  const variantId = props.preselectedProductData?.variantId || preselectedVariantID;
  // Called before the check below, on every render, both because hooks must not be conditional and
  // so that the load lives in this component and outlasts the switch from nothing to the page.
  const load = useInitPDP(props.externalProductId, variantId, props.imageAnimationEnds);
  return props.imageAnimationEnds ? <LandedPage {...props} load={load} /> : null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
