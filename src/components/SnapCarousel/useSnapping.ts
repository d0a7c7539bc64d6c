import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { backHandler } from '@/platform/backHandler/backHandler';
import { os } from '@/platform/device/device';
import { useLatest } from '@/platform/utils/useLatest';
import type { Track } from './track';
import type { SnapCarouselHandle, SnapEvents } from './types';

/** With no movement for this long the slides are at rest. Not every move ends with an event of its own. */
const REST_MS = 250;
/** Offsets are rounded to pixels. */
const TOLERANCE = 1.5;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Motion {
  offset: number;
  contentWidth?: number;
  phase: 'resting' | 'dragging' | 'gliding';
  /** The place that the carousel is moving to by itself. */
  target?: number;
  /** A drag holds the slides until they have come to rest, so that no autoplay cuts a swipe short. */
  isReleasing?: boolean;
  announced: number;
  settled: number;
  restTimer?: ReturnType<typeof setTimeout>;
  /** Ends the watch for Android's back key, which lasts as long as a drag. */
  ignoreBackKey?: () => void;
}

/** Follows the scroll position from slide to slide, moves it on request, and closes a loop unseen. */
export function useSnapping(track: Track, firstItem: number, events: SnapEvents) {
  const [start] = useState(() => {
    const place = track.placeOf(firstItem);
    return { place, index: track.indexAt(place), contentOffset: { x: track.offsetOf(place), y: 0 } };
  });
  const scrollView = useRef<ScrollView>(null);
  const scrollX = useAnimatedValue(start.contentOffset.x);
  const [activePlace, setActivePlace] = useState(start.place);
  const [isSnapping, setIsSnapping] = useState(false);
  const [isHeld, setIsHeld] = useState(false);
  const latest = useLatest({ track, events });
  const { current: motion } = useRef<Motion>({
    offset: start.contentOffset.x,
    phase: 'resting',
    announced: start.index,
    settled: start.index,
  });

  const controls = useMemo(() => {
    const row = () => latest.current.track;
    const isAt = (place: number) => Math.abs(motion.offset - row().offsetOf(place)) < TOLERANCE;

    function announce(place: number) {
      const index = row().indexAt(place);
      if (index === motion.announced) return;
      motion.announced = index;
      latest.current.events.onBeforeSnapToItem?.(index);
    }

    function settle(place: number) {
      announce(place);
      motion.target = undefined;
      setIsSnapping(false);
      setActivePlace(place);
      if (motion.isReleasing) hold(false);
      if (motion.announced === motion.settled) return;
      motion.settled = motion.announced;
      latest.current.events.onSnapToItem?.(motion.settled);
    }

    function jumpTo(place: number) {
      if (!isAt(place)) scrollView.current?.scrollTo({ x: row().offsetOf(place), animated: false });
      motion.offset = row().offsetOf(place);
      settle(place);
    }

    function glideTo(place: number) {
      motion.target = place;
      setIsSnapping(true);
      announce(place);
      scrollView.current?.scrollTo({ x: row().offsetOf(place), animated: true });
      awaitRest();
    }

    function rest() {
      const place = motion.target ?? row().nearest(motion.offset);
      if (motion.phase === 'dragging') return;
      // A copy gives way to the slide that it stands for, which looks the same.
      if (motion.target !== undefined || isAt(place)) jumpTo(row().placeOf(row().indexAt(place)));
      // Moving the focus scrolls a slide into view without snapping.
      else if (motion.phase === 'resting') glideTo(place);
    }

    function awaitRest() {
      clearTimeout(motion.restTimer);
      motion.restTimer = setTimeout(rest, REST_MS);
    }

    function follow({ nativeEvent }: ScrollEvent) {
      motion.offset = nativeEvent.contentOffset.x;
      const place = row().nearest(motion.offset);
      setActivePlace(place);
      awaitRest();
      if (motion.phase === 'dragging' || place !== (motion.target ?? place)) return;
      if (isAt(place)) settle(place);
      else announce(place);
    }

    function hold(held: boolean) {
      motion.isReleasing = false;
      setIsHeld(held);
      latest.current.events[held ? 'onTouchStart' : 'onTouchEnd']?.();
    }

    function endDrag() {
      motion.ignoreBackKey?.();
      motion.phase = 'resting';
      motion.isReleasing = true;
      awaitRest();
    }

    // Android cancels the touch when the scroll view takes it over.
    const releaseTouch = () => motion.phase !== 'dragging' && !motion.isReleasing && hold(false);

    const handle: SnapCarouselHandle = {
      snapToItem: (index, animated = true) => (animated ? glideTo : jumpTo)(row().placeOf(index)),
      snapToNext() {
        const next = (motion.target ?? row().nearest(motion.offset)) + 1;
        if (motion.phase !== 'dragging') glideTo(next < row().length ? next : row().placeOf(0));
      },
    };

    /** For slides that move with `scrollX`. */
    const followNatively = Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: true,
      listener: follow,
    });

    const scrollHandlers = {
      onScrollBeginDrag() {
        motion.phase = 'dragging';
        motion.target = undefined;
        setIsSnapping(false);
        hold(true);
        // Android can take a drag from the screen's edge for a swipe back, and then tells of no end.
        motion.ignoreBackKey?.();
        motion.ignoreBackKey = backHandler.onPress(() => {
          endDrag();
          return false;
        });
      },
      onScrollEndDrag: endDrag,
      onMomentumScrollBegin() {
        if (motion.phase === 'resting') motion.phase = 'gliding';
      },
      onMomentumScrollEnd(event: ScrollEvent) {
        if (motion.phase === 'gliding') motion.phase = 'resting';
        follow(event);
      },
      onTouchStart() {
        // The shopper swiped back only halfway: while a row is dragged, Android tells of no other touch.
        if (os === 'android' && motion.phase === 'dragging') endDrag();
        hold(true);
      },
      onTouchEnd: releaseTouch,
      onTouchCancel: releaseTouch,
      // Other slides or another width move the places, and a view takes no offset before it is laid out.
      onContentSizeChange(width: number) {
        if (width === motion.contentWidth || width === 0) return;
        motion.contentWidth = width;
        if (motion.phase === 'dragging') return;
        const place = row().placeOf(motion.announced);
        scrollView.current?.scrollTo({ x: row().offsetOf(place), animated: false });
        motion.offset = row().offsetOf(place);
        settle(place);
      },
    };

    return { handle, follow, followNatively, scrollHandlers };
  }, [latest, motion, scrollX]);

  useEffect(
    () => () => {
      clearTimeout(motion.restTimer);
      motion.ignoreBackKey?.();
    },
    [motion],
  );

  const { contentOffset } = start;
  return { ...controls, scrollView, scrollX, contentOffset, activePlace, isSnapping, isHeld };
}
