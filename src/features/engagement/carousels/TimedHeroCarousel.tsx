/*
 * Plays full-width pictures on a timer, the next one sliding in over the one that fades. The timer
 * belongs to the indicator and asks the list's ref for the next slide; the list answers with its
 * snap callbacks, which set the current item and report the view. Play needs three things at once:
 * no screen pushed on top, no finger on the slides, and the carousel within sight. When one of
 * them fails, the timer is told to stop until all hold again.
 */
import { memo, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide, SlideStyler, SnapCarouselHandle } from '@/components/SnapCarousel/types';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { useSight } from '@/features/engagement/renderer/useSight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { points, verticalCarouselPadding } from './cardSizes';
import { CarouselFrame } from './frame/CarouselFrame';
import { EngagementCarouselItem } from './frame/EngagementCarouselItem';
import { Header } from './frame/Header';
import { useCurrentSlide } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { renderIndicator } from './indicators/renderIndicator';
import { Indicators } from './indicators/types';
import type { CarouselItem, CarouselProps } from './types';

/** What the bars above and below take. On a short screen the slide shrinks, so that its title stays in view. */
const BARS_HEIGHT = 220;
/**
 * At 390 by 844 the width decides: 618.93 against 624 gives 618. At 375 by 667 the screen's height
 * does: 595.125 against 447 gives 447.
 */
const HEIGHT = Math.floor(Math.min(SCREEN_WIDTH * 1.587, SCREEN_HEIGHT - BARS_HEIGHT));
/**
 * The first move comes after the delay and one interval, 6500 ms in all.
 */
const TIMING = { autoplayDelay: 500, autoplayInterval: 6000, loop: true };

/** The slide that is being left stays where it is and fades, while the next one slides in over it. */
const coverStyles: SlideStyler = (_index, position) => ({
  opacity: position.interpolate({
    inputRange: [-1, -0.3, -0.2, -0.1, 0, 1],
    outputRange: [0, 0.175, 0.4, 0.675, 1, 1],
  }),
  transform: [
    { translateX: position.interpolate({ inputRange: [-1, 0, 1], outputRange: [SCREEN_WIDTH, 0, 0] }) },
  ],
});

/** False from the moment a screen is pushed until the shopper is back. */
function useAutoplaying(): boolean {
  const [autoplaying, setAutoplaying] = useState(true);
  useNavigationEvent('command', ({ name }) => {
    // Commands other than these two leave the state as it is.
    if (name === 'push' || name === 'popTo') setAutoplaying(name === 'popTo');
  });
  // A link may have pushed its screen on another tab, from which the way back is the tab bar.
  const isInView = useIsInView();
  // Only coming into view is handled here, and it counts as being back even if no popTo was seen.
  // Going out of view does not change this state.
  useEffect(() => {
    if (isInView) setAutoplaying(true);
  }, [isInView]);
  return autoplaying;
}

/** A tall picture across the screen that gives way to the next one every six seconds. */
export const TimedHeroCarousel = memo(function TimedHeroCarousel({
  id,
  containerStyle,
  ...props
}: CarouselProps) {
  const { headerColor, pageIndicator, onPressItem } = props.options ?? {};
  const items = useItems(props.items);
  const carousel = useRef<SnapCarouselHandle>(null);
  const { currentItem, setIndex, reportView } = useCurrentSlide(id, items);
  // A move that starts before any snap has finished is not reported. A ref is enough, as nothing
  // drawn depends on it.
  const hasSnapped = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  // Starts as true, so that the hero plays until it is told that it is out of sight.
  const [isInSight, setIsInSight] = useState(true);
  const sight = useSight(setIsInSight, useContext(EngagementContext).reportsScroll ?? false);
  // The hook must stay first in this chain: behind a false operand it would be skipped, and the
  // order of hooks would change between renders.
  const autoplaying = useAutoplaying() && !isHeld && isInSight;

  const renderItem: RenderSlide<CarouselItem> = useCallback(
    ({ item }) => (
      <EngagementCarouselItem
        item={item}
        type="card"
        parentCarouselId={id}
        height={HEIGHT}
        renderItemWidth={SCREEN_WIDTH}
        handlePressItem={onPressItem}
      />
    ),
    [id, onPressItem],
  );

  return (
    <CarouselFrame
      {...sight}
      testID="timed-hero-carousel"
      currentItem={currentItem}
      totalItems={items.length}
      options={{ headerColor }}
      style={verticalCarouselPadding(containerStyle)}
    >
      <SnapCarousel
        ref={carousel}
        data={items}
        renderItem={renderItem}
        loop
        sliderWidth={SCREEN_WIDTH}
        itemWidth={SCREEN_WIDTH}
        slideInterpolatedStyle={coverStyles}
        style={styles.slides}
        onTouchStart={() => setIsHeld(true)}
        onTouchEnd={() => setIsHeld(false)}
        onBeforeSnapToItem={(index) => {
          // Set as the move begins, not once it has ended, so that the counter and the bar change
          // together with the slide.
          setIndex(index);
          if (hasSnapped.current) reportView(index);
        }}
        onSnapToItem={() => {
          hasSnapped.current = true;
        }}
      />
      {renderIndicator(Indicators.GROW_TIMER, {
        position: { bottom: (pageIndicator ? 50 : 30) + points(containerStyle?.paddingBottom) },
        style: styles.bar,
        timer: { ...TIMING, autoplaying, snapToNext: () => carousel.current?.snapToNext() },
      })}
      {pageIndicator ? (
        <Header
          pageIndicator
          grow
          style={[styles.counter, { top: HEIGHT + points(containerStyle?.paddingTop) - 25 }]}
        />
      ) : null}
    </CarouselFrame>
  );
});

/**
 * The counter lies over the lower edge of the picture and lets touches through to the slide.
 */
const styles = StyleSheet.create({
  slides: { backgroundColor: palette.preferredText },
  bar: { marginVertical: 0 },
  counter: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
