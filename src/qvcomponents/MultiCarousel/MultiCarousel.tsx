/*
 * Shows items in a horizontal list that snaps page by page, with an indicator, arrows and a fade.
 * The measured width and the item count go through `getPaging`, whose result drives
 * `useCarouselPages`; that hook supplies the current page, the controller and the list's scroll
 * props. The page in turn decides how many items are drawn, which arrows appear and what the
 * indicator shows. Lists of at most one item skip all of this and draw a plain view.
 */
import {
  type ComponentType,
  createElement,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  useCallback,
  useEffect,
  useMemo,
  useState,
} from 'react';
import {
  type AccessibilityProps,
  Animated,
  Dimensions,
  type LayoutChangeEvent,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { itemKey } from '@/qvcomponents/itemKey';
import { CarouselArrow } from './CarouselArrow';
import { PageIndicator, type PageIndicatorProps } from './PageIndicator';
import { getPaging, type PagingOptions } from './paging';
import { type FadeOptions, useCarouselFade } from './useCarouselFade';
import { type CarouselController, type SlideChange, useCarouselPages } from './useCarouselPages';

/**
 * Items without a key of their own are keyed by position, so inserting before them gives the later
 * ones new keys.
 */
const DEFAULT_KEY_EXTRACTOR = (item: unknown, index: number) => itemKey(item) ?? String(index);
/**
 * Widths are rounded to whole device pixels before any paging is computed from them.
 */
const toPixels = PixelRatio.roundToNearestPixel;
/** How many items are drawn beyond the page in view. */
const ITEMS_AHEAD = 15;

type RenderItem<Item> = (info: { item: Item; index: number }) => ReactNode;

export interface MultiCarouselProps<Item>
  extends PagingOptions,
    FadeOptions<Item>,
    Pick<PageIndicatorProps, 'dotStyle' | 'dotActiveStyle'>,
    Pick<
      AccessibilityProps,
      'accessible' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'
    > {
  data?: readonly Item[];
  renderItem?: RenderItem<Item>;
  keyExtractor?: (item: Item, index: number) => string;
  onSlideChange?: (change: SlideChange) => void;
  /** Gets the controller anew whenever the page or the paging changes. */
  carouselController?: (controller: CarouselController) => void;
  hidePageIndicator?: boolean;
  renderPageIndicator?: (currentIndex: number, itemCount: number) => ReactNode;
  /**
   * An element is drawn as it is and gets no page, while a component receives the current page and
   * the count.
   */
  PageIndicatorComponent?: ComponentType<PageIndicatorProps> | ReactElement;
  pageIndicatorStyle?: PageIndicatorProps['style'];
  /** Lets a keyboard scroll a list whose items take no focus themselves. */
  tabIndex?: 0 | -1;
  showArrow?: boolean;
  prevArrowContainerStyle?: StyleProp<ViewStyle>;
  prevArrowStyle?: StyleProp<ViewStyle>;
  prevArrowOnBlur?: () => void;
  nextArrowContainerStyle?: StyleProp<ViewStyle>;
  nextArrowStyle?: StyleProp<ViewStyle>;
  nextArrowOnBlur?: () => void;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/**
 * Picks the indicator in a fixed order: hidden, custom render function, ready element, then
 * component. The render function is given the number of items, but a component's `itemsCount` is
 * the number of pages: five items at two per page give 5 and 3.
 */
function renderIndicator<Item>(
  { PageIndicatorComponent = PageIndicator, ...props }: MultiCarouselProps<Item>,
  currentIndex: number,
  itemsCount: number,
) {
  if (props.hidePageIndicator) return null;
  if (props.renderPageIndicator) return props.renderPageIndicator(currentIndex, props.data?.length ?? 0);
  if (isValidElement(PageIndicatorComponent)) return PageIndicatorComponent;
  const { pageIndicatorStyle: style, dotStyle, dotActiveStyle } = props;
  return createElement(PageIndicatorComponent, { currentIndex, itemsCount, style, dotStyle, dotActiveStyle });
}

/**
 * The memo holds only while all of these keep their identity. A `renderItem` created inline by the
 * parent redraws every slide each time the parent renders.
 */
interface SlideProps<Item> {
  item: Item;
  index: number;
  renderItem?: RenderItem<Item>;
  style: StyleProp<ViewStyle>;
}

// Turning the page redraws none of them.
const Slide = memo(function Slide<Item>({ item, index, renderItem, style }: SlideProps<Item>) {
  return <View style={style}>{renderItem?.({ item, index })}</View>;
}) as <Item>(props: SlideProps<Item>) => ReactNode;

/** A horizontal list that snaps page by page. */
export function MultiCarousel<Item>(props: MultiCarouselProps<Item>) {
  const { data, renderItem, itemStyle, showArrow, keyExtractor = DEFAULT_KEY_EXTRACTOR } = props;
  // The window's width serves as a first guess, so that pages can be laid out before the first
  // measurement arrives.
  const [width, setWidth] = useState(() => toPixels(Dimensions.get('window').width));
  const paging = getPaging(width, data?.length ?? 0, props);
  const { itemWidth, itemsPerPage, pageWidth, pageCount } = paging;
  const { page, controller, listProps } = useCarouselPages(paging, props.onSlideChange);
  const opacity = useCarouselFade(data, page, props);

  // Reads the latest callback without making it a dependency, so a parent that passes a new
  // function on each render does not trigger another handover.
  const handOver = useEffectEvent((latest: CarouselController) => props.carouselController?.(latest));
  useEffect(() => {
    handOver(controller);
  }, [controller]);

  // A hidden screen reports a width of 0, which must not send the carousel back to its first page.
  const measure = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => setWidth((known) => toPixels(layout.width) || known),
    [],
  );

  // Kept stable because a new array on each render would defeat the memo of `Slide`. A width in
  // `itemStyle` would win over the computed one, on which snapping and the spacer rely.
  const slideStyle = useMemo(() => [{ width: itemWidth }, itemStyle], [itemWidth, itemStyle]);

  // Must stay below the hooks, which have to run in the same order on every render, with or
  // without data.
  if (!data) return null;
  // On page 0 with two items per page this draws 2 + 15 = 17 items, and on page 1 it draws 19.
  // Going back shrinks the slice again, so slides far ahead are unmounted and lose their state.
  const drawn = data.slice(0, (page + 1) * itemsPerPage + ITEMS_AHEAD);

  // This view still measures itself, so the width is up to date if more items arrive later.
  if (data.length <= 1) {
    const [item] = data;
    return (
      <Animated.View onLayout={measure} style={[styles.single, props.style]}>
        {item !== undefined && <Slide item={item} index={0} renderItem={renderItem} style={slideStyle} />}
      </Animated.View>
    );
  }

  // The fade's opacity comes after the caller's style and so overrides one set there. A spacer as
  // wide as the undrawn items keeps the content at full length: with 26 items of 175 and 17 drawn
  // it measures 9 * 175 = 1575. Without it, the end of the drawn items would pass for the last
  // page.
  return (
    <Animated.View style={[styles.frame, props.style, { opacity }]}>
      <ScrollView
        {...listProps}
        horizontal
        onLayout={measure}
        snapToInterval={pageWidth || undefined}
        snapToAlignment="start"
        decelerationRate={0}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={props.contentContainerStyle}
        tabIndex={props.tabIndex}
        accessible={props.accessible}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityHint={props.accessibilityHint}
        accessibilityRole={props.accessibilityRole}
      >
        {drawn.map((item, index) => (
          <Slide
            key={keyExtractor(item, index)}
            item={item}
            index={index}
            renderItem={renderItem}
            style={slideStyle}
          />
        ))}
        {drawn.length < data.length && <View style={{ width: (data.length - drawn.length) * itemWidth }} />}
      </ScrollView>
      {renderIndicator(props, page, pageCount)}
      {showArrow && page > 0 && (
        <CarouselArrow
          direction="prev"
          onPress={controller.goToPrev}
          onBlur={props.prevArrowOnBlur}
          containerStyle={props.prevArrowContainerStyle}
          style={props.prevArrowStyle}
        />
      )}
      {showArrow && page < pageCount - 1 && (
        <CarouselArrow
          direction="next"
          onPress={controller.goToNext}
          onBlur={props.nextArrowOnBlur}
          containerStyle={props.nextArrowContainerStyle}
          style={props.nextArrowStyle}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  single: { alignItems: 'center', justifyContent: 'center' },
});
