/*
 * Derives the part of the page model that does not depend on the kind of product page: hero
 * height, scrolling, out-of-stock notice, wish list and promotions. It also records the product as
 * recently viewed when the page mounts. The caller's props and selection are passed through in the
 * result.
 */
import { useEffect } from 'react';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppDispatch } from '@/state/hooks';
import { addRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { useGetPDPPromos } from './content/relatedLists';
import { usePageScroll } from './content/usePageScroll';
import { useOutOfStockNotifyMe } from './footer/useOutOfStockNotifyMe';
import { useWishlistIcon } from './footer/useWishlistIcon';
import { DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO } from './hero/heroSizes';
import type { VariantsFullData } from './selection/useVariantsFullData';
import type { BasicSelection, PDPComponentProps } from './types';

/**
 * The hero's height when no imageHeight is given: the screen's width times the default image
 * ratio.
 */
const HEADER_FIXED_FOREGROUND_HEIGHT = SCREEN_WIDTH * DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO;

/** What the standard page and the home-goods page both derive from their selection. */
export function usePDPFrame<Chosen extends BasicSelection>(
  props: PDPComponentProps,
  selection: Chosen,
  variantsFullData: VariantsFullData,
) {
  const { originalProduct, imageHeight: heroHeight = HEADER_FIXED_FOREGROUND_HEIGHT } = props;

  const dispatch = useAppDispatch();
  const addToRecentlyViewed = useEffectEvent(() => addRecentlyViewed(dispatch, originalProduct));
  // The empty list ties this to mounting, so a later change of originalProduct is not recorded.
  // void keeps the call's result from being returned to React as a cleanup.
  useEffect(() => void addToRecentlyViewed(), []);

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
