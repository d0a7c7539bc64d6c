/*
 * Shows one opened product or story over its host screen until it is closed. The picture's flight
 * and the loading of the page's code start together on mount, so neither waits for the other. A
 * product page is mounted as soon as its code is there and learns from imageAnimationEnds when it
 * may draw, whereas a story is mounted only after the flight. Back, a second press on the tab, a
 * new route and a failed load all end in popToScreen.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { HeroLayout } from '@/features/product/ProductPage/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { BottomTabIndicator } from '@/foundation/navigation/BottomTabIndicator';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { tabs } from '@/foundation/navigation/tabs';
import { palette } from '@/foundation/theme/palette';
import { ActivatedRouteContext } from '@/framework/navigator/routeContexts';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { FlyingImage, type FlyingImageHandle } from './FlyingImage';
import { getFlight } from './getFlight';
import { productPage, storyPage } from './pages';
import type { Opening } from './types';
import { useOverlayMotion } from './useOverlayMotion';
import { usePageCode } from './usePageCode';

/**
 * The element type admits undefined so that the result of looking up a tab by index can be passed
 * to includes as it is.
 */
const HOST_TABS: (ComponentIdKeys | undefined)[] = [ComponentIdKeys.FOR_YOU_TAB, ComponentIdKeys.INSTOCK_TAB];

interface Props {
  componentId: string;
  opening: Opening;
  heroLayout: HeroLayout;
  enableBottomTabSelectListener?: boolean;
  onClosing: () => void;
  /** Called when the overlay has slid out. */
  resetData: () => void;
}

/** One opening of the overlay: the pressed picture flies to the top, then its product page or story takes over. */
export function AnimatedScreen({ componentId, opening, ...host }: Props) {
  // Without a route path the empty string stands in, which does not start with /shop, so a home
  // picture is then cropped.
  const flight = getFlight(opening, useRoutePath() ?? '', SCREEN_WIDTH);
  const { progress, offsetX, imageAnimationEnds, moveTo, slideOut } = useOverlayMotion();
  const flyingImage = useRef<FlyingImageHandle>(null);
  // A late answer counts from the next opening on: nothing moves under the shopper's eyes.
  const [pdpHeroCarouseLayout] = useState(host.heroLayout);

  // The order matters: the host hears of the closing before the slide begins, while resetData
  // waits for its end, because it clears the opening and so unmounts this component.
  const popToScreen = () => {
    host.onClosing();
    slideOut(host.resetData);
  };
  // Only a product opening has this key, so its presence tells the two kinds of opening apart.
  const isProduct = 'productId' in opening;
  // Both hooks run on each render, as hooks must, and the one that gets undefined loads nothing.
  const product = usePageCode(isProduct ? productPage : undefined, popToScreen);
  const story = usePageCode(isProduct ? undefined : storyPage, popToScreen);

  useNavigationEvent('bottomTabSelected', ({ selectedTabIndex, unselectedTabIndex }) => {
    // Equal indexes mean that the current tab was pressed again: 0 and 0 closes the overlay, 0 and
    // 1 is a plain change of tab.
    const isPressedAgain =
      selectedTabIndex === unselectedTabIndex && HOST_TABS.includes(tabs[selectedTabIndex]);
    if (host.enableBottomTabSelectListener && isPressedAgain) popToScreen();
  });

  // Whoever is led to the screen below, as by a link, finds that screen.
  const route = useContext(ActivatedRouteContext);
  // Keeps the route of the first render. The comparison below is by identity, so a new object for
  // the same path closes the overlay too.
  const [routeBelow] = useState(route);
  const uncover = useEffectEvent(popToScreen);
  useEffect(() => {
    if (route !== routeBelow) uncover();
  }, [route, routeBelow]);

  // A swipe from the edge moves the overlay, not the stack.
  useSystemBack(componentId, popToScreen);

  return (
    <Animated.View
      testID={isProduct ? 'product-overlay' : 'story-overlay'}
      style={[styles.fill, { transform: [{ translateX: offsetX }] }]}
    >
      <Animated.View style={[styles.fill, styles.backdrop, { opacity: progress }]} />
      <FlyingImage ref={flyingImage} opening={opening} flight={flight} progress={progress} />
      {isProduct && product && (
        <product.AnimatedPDP
          componentId={componentId}
          externalProductId={opening.productId}
          preselectedProductData={opening.preselectedProductData}
          imageAnimationEnds={imageAnimationEnds}
          imageHeight={flight.finalHeight}
          pdpHeroCarouseLayout={pdpHeroCarouseLayout}
          onImagesLoaded={() => flyingImage.current?.land()}
          onCloseScreen={popToScreen}
          onSetScreenGlobalPositionX={moveTo}
        />
      )}
      {!isProduct && story && imageAnimationEnds && (
        <story.AnimatedDiscoverStory
          componentId={componentId}
          storyPath={opening.storyPath}
          routeData={opening.routeData}
          onBackPress={popToScreen}
        />
      )}
      {featureEnabled(Features.SHOP_TAB) && <BottomTabIndicator componentId={componentId} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0 },
  backdrop: { backgroundColor: palette.systemBackgroundPrimary },
});
