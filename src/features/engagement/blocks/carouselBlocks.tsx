/*
 * Builds two carousels on one shared frame: one of pictures with text, and one whose slides are
 * editorial blocks. Each works out its slide geometry, passes a slide renderer to the frame, and
 * the frame feeds the snapping carousel, the counter and the pagination. The frame computes the
 * same geometry from the same block, so the content's width and the snapping distance agree.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide, SnapCarouselProps } from '@/components/SnapCarousel/types';
import { Block, recordsOf } from '@/features/engagement/renderer/Block';
import { textSize } from '@/foundation/theme/textSize';
import { CarouselPagination, type Pagination } from './CarouselPagination';
import { availableWidth, type Surroundings, toNumber } from './layout';
import {
  type ImageTextItem,
  type ImageTextOptions,
  type ImageTextStyles,
  RenderImageTextItem,
} from './RenderImageTextItem';

export interface SlideOptions
  extends Pick<
    SnapCarouselProps<unknown>,
    'inactiveSlideScale' | 'inactiveSlideOpacity' | 'activeSlideAlignment'
  > {
  itemWidthPercent?: number;
  /** In the carousels of this file, the gap after each slide, in points. */
  itemHorizontalPaddingPercent?: number;
}

interface CarouselFields<Item> extends Surroundings {
  items?: Item[];
  options?: SlideOptions & ImageTextOptions;
  /** In seconds. */
  autoplay?: { autoplayDelay?: number | string; autoplayInterval?: number | string };
  loop?: boolean;
  pagination?: Pagination;
}

/**
 * `itemWidth` includes the gap, so it is the step from one slide to the next: 390 points at 80
 * percent with a gap of 10 give 312 + 10 = 322. A share that is missing or 0 counts as 100
 * percent.
 */
function geometryOf(block: CarouselFields<unknown>) {
  const sliderWidth = availableWidth(block);
  const gap = toNumber(block.options?.itemHorizontalPaddingPercent);
  const share = (toNumber(block.options?.itemWidthPercent) || 100) / 100;
  return { sliderWidth, gap, itemWidth: Math.round(sliderWidth * share) + gap };
}

/**
 * Content gives seconds, perhaps as a string, and the carousel takes milliseconds: 1.5 becomes
 * 1500.
 */
const milliseconds = (seconds: unknown) => toNumber(seconds) * 1000;

interface SlidesProps<Item> {
  block: CarouselFields<Item>;
  renderItem: RenderSlide<Item>;
  renderCounter?: (current: number, count: number) => ReactNode;
}

function Slides<Item extends object>({ block, renderItem, renderCounter }: SlidesProps<Item>) {
  // The mere presence of `autoplay` switches it on, even as an empty object; it also turns
  // momentum off and locks scrolling during a snap.
  const { options, autoplay, containerStyle } = block;
  // Keeps the same array between renders, as each snap sets state here and would otherwise hand
  // the carousel new data.
  const items = useMemo(() => recordsOf(block.items), [block.items]);
  // Counts from 1, for the counter and the pagination, whereas the carousel reports indexes from
  // 0.
  const [sliderActiveSlide, setSliderActiveSlide] = useState(1);
  const { sliderWidth, itemWidth } = geometryOf(block);

  return (
    <View testID="story-carousel" style={containerStyle}>
      <SnapCarousel
        data={items}
        renderItem={renderItem}
        sliderWidth={sliderWidth}
        itemWidth={itemWidth}
        inactiveSlideScale={options?.inactiveSlideScale}
        inactiveSlideOpacity={options?.inactiveSlideOpacity}
        activeSlideAlignment={options?.activeSlideAlignment}
        loop={block.loop}
        enableMomentum={!autoplay}
        autoplay={Boolean(autoplay)}
        lockScrollWhileSnapping={Boolean(autoplay)}
        autoplayDelay={milliseconds(autoplay?.autoplayDelay)}
        autoplayInterval={milliseconds(autoplay?.autoplayInterval) || undefined}
        onSnapToItem={(index) => setSliderActiveSlide(index + 1)}
      />
      {renderCounter?.(sliderActiveSlide, items.length)}
      <CarouselPagination
        pagination={block.pagination}
        containerStyle={containerStyle}
        count={items.length}
        activeIndex={sliderActiveSlide}
      />
    </View>
  );
}

interface ImageCarouselProps extends CarouselFields<ImageTextItem>, ImageTextStyles {
  pageCounter?: boolean;
  pageCounterStyle?: ViewStyle;
  pageNumberStyle?: TextStyle;
}

export function ImageCarouselBlock(props: ImageCarouselProps) {
  const { options, headerStyle, textStyle, additionalStyle } = props;
  // The gap is taken off again for the picture: of a step of 322 with a gap of 10, the tile gets
  // 312.
  const { itemWidth, gap } = geometryOf(props);

  const renderItem: RenderSlide<ImageTextItem> = ({ item }) => (
    <RenderImageTextItem
      data={item}
      itemWidth={itemWidth - gap}
      additionalItemStyle={styles.slide}
      {...{ options, headerStyle, textStyle, additionalStyle }}
    />
  );
  // Receives the slide's number from 1 and the count of usable items, and reads like '1 / 5'.
  const renderCounter = (current: number, count: number) => (
    <View style={props.pageCounterStyle}>
      <Text style={[styles.pageNum, props.pageNumberStyle]}>{`${current} / ${count}`}</Text>
    </View>
  );

  return (
    <Slides
      block={props}
      renderItem={renderItem}
      renderCounter={props.pageCounter ? renderCounter : undefined}
    />
  );
}

const SLIDE_TYPES = ['Text', 'IconText', 'ImageWithOverlay', 'TextBanner', 'ImageWithText', 'Image'];

export function CustomCarouselBlock(props: CarouselFields<InboxBlock> & { id?: string; name?: string }) {
  const { id, name } = props;
  const { itemWidth, gap } = geometryOf(props);
  const gapStyle = { paddingRight: gap };
  // The block is told the full step as its parent's width, and the gap as an outer inset to
  // subtract from it. The padding around the block draws that same gap, so the two must change
  // together.
  const defaults = { id, name, parentWidth: itemWidth, outerContainerStyle: gapStyle };

  const renderItem: RenderSlide<InboxBlock> = ({ item }) => (
    <View style={gapStyle}>
      <Block block={item} types={SLIDE_TYPES} defaults={defaults} />
    </View>
  );

  return <Slides block={props} renderItem={renderItem} />;
}

const styles = StyleSheet.create({
  slide: { flexGrow: 1 },
  pageNum: {
    color: '#000',
    fontWeight: '500',
    fontFamily: 'Arial',
    fontSize: textSize.entry,
    letterSpacing: 1,
  },
});
