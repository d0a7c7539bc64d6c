/*
 * Draws a carousel of tall slides in which the neighbours of the current one are scaled down to
 * 0.8. Besides swipes and autoplay, the tabs below and a change of category can move it, both
 * through the carousel's ref. A finished snap passes its index to the slide state, the page's
 * background and the view report. The counter, indicator and tabs stand below the slides, where
 * this component places them itself.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import { animatedStyles, scrollInterpolator } from '@/components/SnapCarousel/slideStyles';
import type { RenderSlide, SnapCarouselHandle } from '@/components/SnapCarousel/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { CarouselFrame } from './frame/CarouselFrame';
import { EngagementCarouselItem, type EngagementCarouselItemProps } from './frame/EngagementCarouselItem';
import { Header } from './frame/Header';
import { extractTabValues, Tabs } from './frame/Tabs';
import { useCurrentSlide } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { renderIndicator } from './indicators/renderIndicator';
import { Indicators } from './indicators/types';
import type { CarouselItem, CarouselProps } from './types';

const SPACING = 12;
/**
 * The slide's width includes the gap, while the height comes from the picture alone. On a screen
 * 390 wide the picture is 303.42, the slide 315.42 and the height 303.42 / 0.76, about 399.
 */
const SLIDE_WIDTH = SCREEN_WIDTH * 0.778 + SPACING;
export const GROW_SLIDE_HEIGHT = (SCREEN_WIDTH * 0.778) / 0.76;

interface Props extends CarouselProps, Pick<EngagementCarouselItemProps, 'renderCustomContent'> {
  /** The category in view. Another one brings the carousel back to its first slide. */
  selectedCategory?: string;
}

/** Large portrait slides; the current one stands in the middle between its smaller neighbours. */
export const GrowCarousel = memo(function GrowCarousel(props: Props) {
  const { id, renderCustomContent, selectedCategory } = props;
  const options = props.options ?? {};
  const { onPressItem, useAnimatedEngagementScreen, productFindingMethod, xSellType } = options;
  const items = useItems(props.items);
  const carousel = useRef<SnapCarouselHandle>(null);
  const { currentItem, setIndex, showBackground, reportView } = useCurrentSlide(id, items);
  const isOnRestaurants = props.tab === 'restaurants';

  // This runs on mount too, and whenever the category changes to another non-empty value. Clearing
  // the category leaves the slide where it is.
  useEffect(() => {
    if (selectedCategory) carousel.current?.snapToItem(0, false);
  }, [selectedCategory]);

  // The dependencies are single options, since a parent may build the options object anew on each
  // render and so renew this callback for nothing.
  const renderItem: RenderSlide<CarouselItem> = useCallback(
    ({ item }) => (
      <EngagementCarouselItem
        {...{
          item,
          renderCustomContent,
          onPressItem,
          useAnimatedEngagementScreen,
          productFindingMethod,
          xSellType,
        }}
        type="grow"
        parentCarouselId={id}
        height={GROW_SLIDE_HEIGHT}
        renderItemWidth={SLIDE_WIDTH}
        spaceBetween={SPACING}
      />
    ),
    [id, renderCustomContent, onPressItem, useAnimatedEngagementScreen, productFindingMethod, xSellType],
  );

  // The frame is told to show no counter, because the Header under the slides does that. On the
  // restaurants tab the frame's header goes as well, and a top margin of 30 is added.
  return (
    <CarouselFrame
      testID="grow-carousel"
      currentItem={currentItem}
      totalItems={items.length}
      options={{ ...options, showHeader: options.showHeader && !isOnRestaurants, pageIndicator: false }}
      style={[props.containerStyle, isOnRestaurants && styles.onRestaurants]}
    >
      <SnapCarousel
        ref={carousel}
        data={items}
        renderItem={renderItem}
        autoplay={props.autoplay}
        loop={props.loop}
        sliderWidth={SCREEN_WIDTH}
        itemWidth={SLIDE_WIDTH}
        inactiveSlideScale={0.8}
        scrollInterpolator={scrollInterpolator}
        slideInterpolatedStyle={animatedStyles}
        slideStyle={styles.slide}
        onSnapToItem={(index) => {
          setIndex(index);
          // The background picture changes only while this carousel is the current category of the
          // page; the index is passed on in either case.
          showBackground(index);
          reportView(index);
        }}
      />
      {options.pageIndicator ? <Header pageIndicator grow style={styles.below} /> : null}
      {options.progressIndicator || options.footerPagination ? (
        <View style={styles.below}>
          {renderIndicator(Indicators.GROW)}
          <Tabs tabs={extractTabValues(items)} goToSlide={(index) => carousel.current?.snapToItem(index)} />
        </View>
      ) : null}
    </CarouselFrame>
  );
});

const styles = StyleSheet.create({
  onRestaurants: { marginTop: 30 },
  slide: { height: GROW_SLIDE_HEIGHT },
  below: { marginTop: 14 },
});
