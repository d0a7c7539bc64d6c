/*
 * Draws cards stacked on one another, in two versions that share one Deck. Deck does the geometry
 * and the drawing; each version owns the current slide, the touch state and the timer settings,
 * and passes its list callbacks down. The timer given to the indicator drives autoplay: it calls
 * snapToNext on the list's ref, and the finished snap comes back through onSnapToItem to set the
 * current item. A finger on the deck stops the timer, so that no card moves away under it.
 */
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide, SnapCarouselHandle, SnapCarouselProps } from '@/components/SnapCarousel/types';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { CarouselFrame } from './frame/CarouselFrame';
import { EngagementCarouselItem } from './frame/EngagementCarouselItem';
import { useCurrentSlide } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { indicatorLook } from './indicators/indicatorLook';
import { renderIndicator } from './indicators/renderIndicator';
import { Indicators, type TimerOptions } from './indicators/types';
import { stackedGeometry } from './stackedGeometry';
import type { CarouselItem, CarouselProps } from './types';

const AUTOPLAY_INTERVAL = 6000;
const RESTART_AFTER_TOUCH_MS = 3000;

interface StackedProps extends CarouselProps {
  onChangeSlide?: (index: number) => void;
  skipCardClippingMask?: boolean;
}

interface DeckProps extends StackedProps {
  testID: string;
  items: CarouselItem[];
  currentItem: number;
  indicator: string | undefined;
  timer: TimerOptions;
  /**
   * List props that differ between the two versions. Deck spreads them first, so that its own,
   * such as data and itemWidth, win.
   */
  list: Partial<SnapCarouselProps<CarouselItem>>;
}

function Deck({ id, tab, items, currentItem, ...props }: DeckProps) {
  const options = props.options ?? {};
  const { onPressItem, useAnimatedEngagementScreen } = options;
  const carousel = useRef<SnapCarouselHandle>(null);
  const { width, height, left, mask } = stackedGeometry(
    { ...options, size: props.size, skipCardClippingMask: props.skipCardClippingMask },
    { width: SCREEN_WIDTH, height: SCREEN_HEIGHT },
  );

  // currentItem counts from 1 and index from 0: with currentItem 2, the card at index 1 is active.
  // That is why currentItem is a dependency here, and each move renews the callback; without it
  // the old card would stay active.
  const renderItem: RenderSlide<CarouselItem> = useCallback(
    ({ item, index }) => (
      <EngagementCarouselItem
        {...{ item, tab, height, onPressItem, useAnimatedEngagementScreen }}
        type="stacked"
        parentCarouselId={id}
        renderItemWidth={width}
        isActive={index === currentItem - 1}
      />
    ),
    [id, tab, width, height, currentItem, onPressItem, useAnimatedEngagementScreen],
  );

  return (
    <CarouselFrame
      testID={props.testID}
      currentItem={currentItem}
      totalItems={items.length}
      options={options}
      style={props.containerStyle}
    >
      <SnapCarousel
        {...props.list}
        ref={carousel}
        data={items}
        renderItem={renderItem}
        layout="stack"
        activeSlideAlignment="start"
        inactiveSlideOpacity={0.1}
        sliderWidth={SCREEN_WIDTH - mask}
        itemWidth={width}
        slideStyle={{ height, left }}
        style={{ marginLeft: mask }}
      />
      {renderIndicator(props.indicator, {
        ...indicatorLook(options, width, 20),
        timer: { ...props.timer, snapToNext: () => carousel.current?.snapToNext() },
      })}
    </CarouselFrame>
  );
}

/** A deck of cards, the next two showing behind the front one. It plays by itself when its options ask. */
export const StackedCarousel = memo(function StackedCarousel(props: StackedProps) {
  // The interval of 6 seconds yields to one in autoplayConfig, while autoplaying is set last, so
  // that a touch can stop what the config has started. Whether the timer goes round is up to the
  // config, as the loop prop goes to the list alone.
  const { autoplayConfig, progressIndicator } = props.options ?? {};
  const items = useItems(props.items);
  const { currentItem, setIndex, showBackground, reportView } = useCurrentSlide(props.id, items);
  const [isHeld, setIsHeld] = useState(false);

  return (
    <Deck
      {...props}
      testID="stacked-carousel"
      items={items}
      currentItem={currentItem}
      indicator={autoplayConfig?.autoplay ? Indicators.GROW_TIMER : progressIndicator}
      timer={{
        autoplayInterval: AUTOPLAY_INTERVAL,
        ...autoplayConfig,
        autoplaying: autoplayConfig?.autoplay && !isHeld,
      }}
      list={{
        loop: props.loop,
        onTouchStart: () => setIsHeld(true),
        onTouchEnd: () => setIsHeld(false),
        onSnapToItem(index) {
          setIndex(index);
          // The listener gets an index that counts from 0, unlike currentItem.
          props.onChangeSlide?.(index);
          showBackground(index);
          reportView(index);
        },
      }}
    />
  );
});

/** A stacked carousel that plays without end. A touch holds it for a while. */
export const StackedCarouselB = memo(function StackedCarouselB(props: CarouselProps) {
  const items = useItems(props.items);
  const { currentItem, setIndex, showBackground } = useCurrentSlide(props.id, items);
  // Undefined means playing, 'held' means a finger on the deck, and 'released' is the wait after
  // it. Both named states stop the timer.
  const [touch, setTouch] = useState<'held' | 'released'>();

  useEffect(() => {
    if (touch !== 'released') return;
    const restart = setTimeout(() => setTouch(undefined), RESTART_AFTER_TOUCH_MS);
    // A new touch during the wait changes the state, and this cleanup cancels the restart;
    // otherwise the deck would start to move under the finger. Unmounting cancels it too.
    return () => clearTimeout(restart);
  }, [touch]);

  return (
    <Deck
      {...props}
      skipCardClippingMask
      testID="stacked-carousel-b"
      items={items}
      currentItem={currentItem}
      indicator={Indicators.GROW_TIMER}
      timer={{
        autoplayDelay: props.options?.autoplayConfig?.autoplayDelay,
        autoplayInterval: AUTOPLAY_INTERVAL,
        autoplaying: !touch,
        loop: true,
      }}
      list={{
        loop: true,
        lockScrollWhileSnapping: true,
        onTouchStart: () => setTouch('held'),
        onTouchEnd: () => setTouch('released'),
        onSnapToItem(index) {
          setIndex(index);
          showBackground(index);
        },
      }}
    />
  );
});
