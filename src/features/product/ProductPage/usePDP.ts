import { useEffect, useEffectEvent, useMemo } from 'react';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAppDispatch } from '@/state/hooks';
import { addRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { useAddToBag } from './bag/useAddToBag';
import {
  useAlsoAvailableProducts,
  useGetPDPPromos,
  useLookProducts,
  useRecommendedProducts,
} from './content/relatedLists';
import { usePageScroll } from './content/usePageScroll';
import { usePDPZipCode } from './delivery/usePDPZipCode';
import { useOutOfStockNotifyMe } from './footer/useOutOfStockNotifyMe';
import { useWishlistIcon } from './footer/useWishlistIcon';
import { DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO } from './hero/heroSizes';
import { useSwatchesModal } from './options/SwatchesModal';
import { useProductSelection } from './selection/useProductSelection';
import { useVariantsFullData } from './selection/useVariantsFullData';
import type { PDPComponentProps } from './types';

const HEADER_FIXED_FOREGROUND_HEIGHT = SCREEN_WIDTH * DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO;

/** What "You May Also Like" asks for. Inside the overlay the page loads the products itself. */
function useYmalPreferences({ originalProduct, fromAnimatedScreen = false }: PDPComponentProps) {
  const masterId = getMasterIdForPdp(originalProduct);
  const externalProducts = useRecommendedProducts(masterId, !fromAnimatedScreen);
  return useMemo(
    () => ({
      recommenderKey: 'PDP' as const,
      xSellType: 'YMAL',
      productFindingMethod: 'cross-sell',
      productIds: [masterId],
      externalProducts,
      disableUpdatingProducts: fromAnimatedScreen,
    }),
    [masterId, externalProducts, fromAnimatedScreen],
  );
}

/** The state and the flows of the standard product page. */
export function usePDP(props: PDPComponentProps) {
  const { originalProduct, imageHeight: heroHeight = HEADER_FIXED_FOREGROUND_HEIGHT } = props;
  const dispatch = useAppDispatch();
  const selection = useProductSelection(props);
  const { selectedProduct, selectedVariant } = selection;
  const zip = usePDPZipCode(originalProduct, selectedProduct);
  const variants = useVariantsFullData(selectedVariant, zip);
  const scroll = usePageScroll(heroHeight);
  const sheet = useSwatchesModal();
  const bag = useAddToBag(selection, {
    ...props,
    ...selection,
    variantsFullData: variants.variantsFullData,
    openSwatchModal: sheet.openModal,
    closeSwatchModal: sheet.closeModal,
    scrollToNotifyBox: scroll.scrollToNotifyBox,
  });

  const addToRecentlyViewed = useEffectEvent(() => addRecentlyViewed(dispatch, originalProduct));
  useEffect(() => void addToRecentlyViewed(), []);

  return {
    ...props,
    heroHeight,
    selection,
    zip,
    variants,
    scroll,
    sheet,
    bag,
    outOfStock: useOutOfStockNotifyMe(selectedVariant),
    wishlist: useWishlistIcon(selection, variants.variantsFullData),
    promosList: useGetPDPPromos(originalProduct).promosList,
    lookProducts: useLookProducts(selectedProduct.c_lookProductIDs),
    alsoAvailableProducts: useAlsoAvailableProducts(originalProduct.alsoAvailable),
    ymal: useYmalPreferences(props),
    askForSize: () => {
      scroll.scrollToOptions();
      selection.setSizeError(true);
    },
  };
}

export type PDPModel = ReturnType<typeof usePDP>;
