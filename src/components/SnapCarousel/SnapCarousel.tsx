import { range } from 'es-toolkit/math/range';
import { memo, useImperativeHandle, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { os } from '@/platform/device/device';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { AutoplayTimer } from './AutoplayTimer';
import {
  scrollInterpolator as defaultScrollInterpolator,
  plainAnimatedStyles,
  stackAnimatedStyles,
  stackScrollInterpolator,
} from './slideStyles';
import { createTrack } from './track';
import type { RenderSlide, SnapCarouselProps } from './types';
import { useSnapping } from './useSnapping';

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
const ALIGNMENT_SHARE = { start: 0, center: 0.5, end: 1 };
const CARDS_UNDER_FRONT = 3;

function Content<Item>({ render, ...slide }: { render: RenderSlide<Item>; item: Item; index: number }) {
  return render(slide);
}
const SlideContent = memo(Content) as typeof Content;

/**
 * A copy is for the eye alone. In a browser `inert` also keeps the Tab key out of it, and the mouse: not while it is the
 * slide in front, until its own slide takes its place.
 */
const offeredOnce = (isCopy: boolean, isInFront: boolean) => ({
  'aria-hidden': isCopy,
  inert: isCopy && !isInFront,
});

/** A row of slides that comes to rest on one of them. Their motion follows the scroll position natively. */
export function SnapCarousel<Item>(props: SnapCarouselProps<Item>) {
  const { data, renderItem, sliderWidth, itemWidth, loop = false } = props;
  const { inactiveSlideOpacity = 1, inactiveSlideScale = 1, activeSlideAlignment = 'center' } = props;
  const isStack = props.layout === 'stack';
  /** Most slides only scroll along with their row. */
  const isPlain =
    !isStack && !props.slideInterpolatedStyle && inactiveSlideOpacity === 1 && inactiveSlideScale === 1;
  const {
    scrollInterpolator = isStack ? stackScrollInterpolator : defaultScrollInterpolator,
    slideInterpolatedStyle = isStack ? stackAnimatedStyles : plainAnimatedStyles,
  } = props;

  const track = useMemo(() => createTrack(data.length, itemWidth, loop), [data.length, itemWidth, loop]);
  const { handle, scrollX, activePlace, ...snapping } = useSnapping(track, props.firstItem ?? 0, props);
  useImperativeHandle(props.ref, () => handle, [handle]);
  const activeIndex = track.indexAt(activePlace);
  const canMoveOn = !snapping.isHeld && (track.loops || activeIndex < track.count - 1);

  const { motions, offsets } = useMemo(() => {
    const places = range(track.length);
    const settings = { data: places, itemWidth, inactiveSlideOpacity, inactiveSlideScale };
    return {
      offsets: places.map(track.offsetOf),
      motions: places.map((place) => {
        if (isPlain) return { place };
        const position = scrollX.interpolate({
          ...scrollInterpolator(place, settings),
          extrapolate: 'clamp',
        });
        return { place, motion: slideInterpolatedStyle(place, position, settings) };
      }),
    };
  }, [
    isPlain,
    track,
    itemWidth,
    inactiveSlideOpacity,
    inactiveSlideScale,
    scrollX,
    scrollInterpolator,
    slideInterpolatedStyle,
  ]);

  // A slide is drawn when it is the next to come into view, and stays. Until the first touch, one whose edge shows is the
  // next: the pictures in view come first. A loop begins among copies of its last slides.
  const isInUse = snapping.isHeld || activeIndex > 0;
  const slidesAcross = sliderWidth / itemWidth;
  const inView = isInUse ? Math.ceil(slidesAcross) : Math.floor(slidesAcross);
  const next = track.loops ? track.length : activeIndex + (isStack ? CARDS_UNDER_FRONT : inView);
  const [lastDrawn, setLastDrawn] = useState(next);
  if (next > lastDrawn) setLastDrawn(next);

  const slides = motions.slice(0, lastDrawn + 1).map(({ place, motion }) => {
    const index = track.indexAt(place);
    const item = data[index];
    const isCopy = place !== track.placeOf(index);
    const isCovered = isStack && place !== activePlace;
    const frame = {
      testID: place === activePlace ? 'current-slide' : undefined,
      ...offeredOnce(isCopy, place === activePlace),
      style: [props.slideStyle, { width: itemWidth }, isCovered && styles.covered],
      children: item !== undefined && <SlideContent render={renderItem} item={item} index={index} />,
    };
    return motion ? (
      <Animated.View key={place} {...frame} style={[frame.style, motion]} />
    ) : (
      <View key={place} {...frame} />
    );
  });

  const Row = isPlain ? ScrollView : AnimatedScrollView;
  const room = Math.max(0, sliderWidth - itemWidth);
  const paddingLeft = room * ALIGNMENT_SHARE[activeSlideAlignment];
  const paddingRight = room - paddingLeft + (track.length - slides.length) * itemWidth;

  return (
    <>
      {props.autoplay && canMoveOn && (
        <AutoplayTimer
          autoplayDelay={props.autoplayDelay}
          autoplayInterval={props.autoplayInterval}
          snapToNext={handle.snapToNext}
        />
      )}
      <Row
        {...snapping.scrollHandlers}
        onScroll={isPlain ? snapping.follow : snapping.followNatively}
        ref={snapping.scrollView}
        testID={props.testID ?? 'snap-carousel'}
        horizontal
        contentOffset={snapping.contentOffset}
        // iOS stops at the next slide only beside an interval, which Android would round to whole pixels.
        {...(os === 'ios' ? { snapToInterval: itemWidth } : { snapToOffsets: offsets })}
        decelerationRate="fast"
        disableIntervalMomentum={!props.enableMomentum}
        scrollEnabled={!(props.lockScrollWhileSnapping && snapping.isSnapping)}
        scrollEventThrottle={16}
        directionalLockEnabled
        nestedScrollEnabled
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        style={[styles.slider, { width: sliderWidth }, props.style]}
        contentContainerStyle={{ paddingLeft, paddingRight }}
      >
        {slides}
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  slider: { flexGrow: 0, flexShrink: 0 },
  covered: { pointerEvents: 'none' },
});
