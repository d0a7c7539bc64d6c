import { useEffect, useEffectEvent } from 'react';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import { useRequestPageRecommendations } from '@/features/tiles/Recommendations/useRecommendations';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useAppDispatch } from '@/state/hooks';
import { addRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { useGetPDPPromos } from './content/relatedLists';
import { usePageScroll } from './content/usePageScroll';
import { useOutOfStockNotifyMe } from './footer/useOutOfStockNotifyMe';
import { useWishlistIcon } from './footer/useWishlistIcon';
import { DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO } from './hero/heroSizes';
import type { VariantsFullData } from './selection/useVariantsFullData';
import type { BasicSelection, PDPComponentProps } from './types';

const HEADER_FIXED_FOREGROUND_HEIGHT = SCREEN_WIDTH * DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO;

const hasCarousel = featureEnabled(Features.YMAL_CAROUSEL);

/** What the standard page and the home-goods page both derive from their selection. */
export function usePDPFrame<Chosen extends BasicSelection>(
  props: PDPComponentProps,
  selection: Chosen,
  variantsFullData: VariantsFullData,
) {
  const { originalProduct, imageHeight: heroHeight = HEADER_FIXED_FOREGROUND_HEIGHT } = props;

  const dispatch = useAppDispatch();
  const addToRecentlyViewed = useEffectEvent(() => addRecentlyViewed(dispatch, originalProduct));
  useEffect(() => void addToRecentlyViewed(), []);
  useRequestPageRecommendations(getMasterIdForPdp(originalProduct), hasCarousel && !props.fromAnimatedScreen);

  return {
    ...props,
    heroHeight,
    selection,
    scroll: usePageScroll(heroHeight),
    outOfStock: useOutOfStockNotifyMe(selection.selectedVariant),
    wishlist: useWishlistIcon(selection, variantsFullData),
    promosList: useGetPDPPromos(originalProduct).promosList,
  };
}

export type PDPFrameModel = ReturnType<typeof usePDPFrame<BasicSelection>>;
