/*
 * Shows one product, chosen by the `productId` route parameter, or what the brand has in its place
 * when the route names none. `Product` reads the opener's route data, loads the product through
 * `useInitPDP` and hands the load, the preselections and the bag and wishlist modes to
 * `ProductPage`. The same load feeds the view report, which waits for both the product and an
 * appearance of the screen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { useMonetatePdpCarouselExperience } from '@/features/product/ProductPage/page/monetatePdpCarouselExperience';
import { ProductPage } from '@/features/product/ProductPage/page/ProductPage';
import { isHomeCategory } from '@/features/product/ProductPage/page/productKinds';
import { useInitPDP } from '@/features/product/ProductPage/page/useInitPDP';
import { useReportProductView } from '@/features/product/ProductPage/page/useReportProductView';
import { NotFound } from '@/features/shell/NotFound';
import { GlobalLoader } from '@/features/shell/ScreenWrapper/GlobalLoader';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toShop } from '@/foundation/destinations/browsing';
import type { PDPRouteData } from '@/foundation/destinations/product';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useBackKey } from '@/foundation/hooks/useBackKey';
import { BottomTabIndicator } from '@/foundation/navigation/BottomTabIndicator';
import { palette } from '@/foundation/theme/palette';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { PDPGhost } from './PDPGhost';
import { useOncePerAppearance } from './useOncePerAppearance';

function Product({ componentId, productId }: ScreenProps & { productId: string }) {
  const data = useRouteData<PDPRouteData>();
  const { navBackButtonHandler } = data;
  const closeScreen = useCloseScreen();
  // The close is started but not awaited, so the opener's handler runs without waiting for the
  // screen to be gone.
  const goBack = () => {
    void closeScreen();
    navBackButtonHandler?.();
  };
  // Without an opener's handler this passes `undefined`, so `goBack` is hooked up only for openers
  // that asked to be told.
  useBackKey(navBackButtonHandler && goBack);
  const routePath = useRoutePath() ?? '';
  // `||` rather than `??` lets an empty deep-linked id fall through to the preselected variant.
  const load = useInitPDP(productId, data.deeplinkedProductId || data.preselectedVariantID);
  const pdpHeroCarouseLayout = useMonetatePdpCarouselExperience();
  // Picks the placeholder and decides whether the global loader is skipped. If the opener gave no
  // category, the answer rests on the loaded product.
  const isHomeGoods = isHomeCategory(data.category || load.originalProduct?.c_CategoryCode);

  // A path with `utm_` in it, in either case, overrules the opener: `?utm_source=x` gives
  // 'externalcampaign'. The report and `ProductPage` get the same value.
  const productFindingMethod = /utm_/i.test(routePath) ? 'externalcampaign' : data.productFindingMethod;
  const invokeScreenViewAnalyticsEvent = useReportProductView({ ...data, productFindingMethod });
  useOncePerAppearance(componentId, load.originalProduct, (product) =>
    invokeScreenViewAnalyticsEvent(product, routePath),
  );

  // An error from the monitoring action is logged and goes no further, so it cannot break the
  // product screen.
  const endOpenerAction = useEffectEvent(() => {
    try {
      data.dynatraceAction?.leaveAction();
    } catch (error) {
      logError(error);
    }
  });
  // The empty list runs this once, after the first mount; later changes of the route data do not
  // end the action again.
  useEffect(() => endOpenerAction(), []);

  return (
    <View style={styles.screen}>
      <GlobalLoader longLoader skipLoader={isHomeGoods}>
        <ProductPage
          load={load}
          componentId={componentId}
          placeholder={isHomeGoods ? <PDPGhost /> : <PageSpinner style={styles.loading} />}
          headerBackButtonHandler={navBackButtonHandler && goBack}
          pdpHeroCarouseLayout={pdpHeroCarouseLayout}
          preselectedColorValue={data.preselectedColorValue}
          preselectedPDPAmount={data.preselectedPDPAmount}
          preselectedTamselFit={data.preselectedTamselFit}
          productFindingMethod={productFindingMethod}
          addToBagFromWishlistMode={data.addToBagFromWishlistMode}
          editCartItemMode={data.editCartItemMode}
          editableCartItemID={data.editableCartItemID}
        />
      </GlobalLoader>
      {featureEnabled(Features.SHOP_TAB) && <BottomTabIndicator componentId={componentId} />}
    </View>
  );
}

/**
 * Draws nothing: once in view, it closes itself and opens the shop, waiting for neither call.
 */
function ShopRedirect() {
  const { open } = useNavigator();
  const closeScreen = useCloseScreen();
  useWhenInView(true, () => {
    void closeScreen();
    void open(...toShop());
  });
  return null;
}

export function PDPScreen({ componentId }: ScreenProps) {
  const { productId } = useRouteParams();
  if (productId) return <Product componentId={componentId} productId={decodeLeniently(productId)} />;
  // Both elements are created here, but an element does nothing until it is rendered, so
  // `ShopRedirect` redirects only for the brand that gets it.
  return getBrandObject({ vevozadurodu: <NotFound componentId={componentId} />, tamsel: <ShopRedirect /> });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  loading: { flex: 1 },
});
