/*
 * Draws slides one at a time, each as wide as the screen, with content that leaves 20 points free
 * on both sides. All slides share one height, taken from the first item or from a default, and the
 * indicator is placed to match it. A finished snap only sets the current item, for the counter and
 * the indicator; no view is reported from here.
 */
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { indicatorUnder, points, verticalCarouselPadding } from './cardSizes';
import { CarouselFrame } from './frame/CarouselFrame';
import { EngagementCarouselItem } from './frame/EngagementCarouselItem';
import { useCurrentItem } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { renderIndicator } from './indicators/renderIndicator';
import type { CarouselItem, CarouselProps } from './types';

const INSET = 20;
/**
 * On a screen 390 wide this is 350, while the list still moves by the full 390.
 */
const CONTENT_WIDTH = SCREEN_WIDTH - 2 * INSET;
const DEFAULT_HEIGHT = 418;

/** A first picture that keeps its proportions sets the height of all. */
function getSlideHeight(first: CarouselItem | undefined): number {
  // The ratio may be a number or a string. A missing one becomes NaN, which fails the test below
  // just as zero does, so the default height holds and nothing is divided by zero. With a content
  // width of 350, a ratio of '0.7' gives a height of 500.
  const ratio =
    first?.private_type === 'ImageWithOverlay' && first.useRatio ? Number.parseFloat(`${first.ratio}`) : 0;
  return ratio > 0 ? CONTENT_WIDTH / ratio : DEFAULT_HEIGHT;
}

/** One slide at a time, as wide as the page within its margins. */
export const SliderCarousel = memo(function SliderCarousel({
  id,
  containerStyle,
  ...props
}: CarouselProps & { parentHasFixedHeight?: boolean }) {
  const options = props.options ?? {};
  const { textBelow, progressIndicator } = options;
  const items = useItems(props.items);
  const [currentItem, setIndex] = useCurrentItem(items.length);
  // With texts below, the height must stay fixed: the indicator offsets of 420 and 468 are plain
  // numbers and would not follow a taller picture.
  const height = textBelow ? DEFAULT_HEIGHT : getSlideHeight(items[0]);
  // Content is written for an indicator that the carousel's top margin lowers too.
  const marginTop = points(containerStyle?.marginTop);
  const indicatorOffsets = { top: 420 + marginTop, topHeader: 468 + marginTop };
  // The first slide's text colour stands for all slides. It is used only with texts below and no
  // header, and only as a string, since a style may also hold a platform colour object.
  const textColor = items[0]?.textOverlay?.items?.[0]?.textStyle?.color;

  const renderItem: RenderSlide<CarouselItem> = useCallback(
    ({ item }) => (
      <EngagementCarouselItem
        {...{ item, height, progressIndicator }}
        type="slider"
        parentCarouselId={id}
        renderItemWidth={CONTENT_WIDTH}
        spaceBetween={INSET}
        hasTextBelow={textBelow}
      />
    ),
    [id, height, textBelow, progressIndicator],
  );

  return (
    <CarouselFrame
      testID="slider-carousel"
      currentItem={currentItem}
      totalItems={items.length}
      options={options}
      style={[verticalCarouselPadding(containerStyle), props.parentHasFixedHeight && styles.fitted]}
    >
      <SnapCarousel
        data={items}
        renderItem={renderItem}
        autoplay={props.autoplay}
        loop={props.loop}
        sliderWidth={SCREEN_WIDTH}
        itemWidth={SCREEN_WIDTH}
        onSnapToItem={setIndex}
      />
      {renderIndicator(progressIndicator, {
        position: indicatorUnder(indicatorOffsets, options, containerStyle),
        baseColor: textBelow && !options.showHeader && typeof textColor === 'string' ? textColor : undefined,
      })}
    </CarouselFrame>
  );
});

const styles = StyleSheet.create({
  fitted: { marginBottom: 0, paddingBottom: 0 },
});
