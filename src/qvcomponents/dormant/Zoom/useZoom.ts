/*
 * Holds which image is zoomed, the phase of opening and closing, and the animated values that
 * place the strip. `openAt` starts the strip shrunk over the carousel's image and springs it to
 * full size; closing runs back to the same place. In between, drags set the values directly, and
 * each release either turns a page, closes, or settles the current image again. The index changes
 * here first, and `onTurn` then lets the carousel follow.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { type Geometry, type Point, WINDOW_HEIGHT, WINDOW_WIDTH } from './geometry';
import type { ZoomImagesProps } from './ZoomImages';

const TURNING_DRAG = 80;
const CLOSING_DRAG = 100;
/**
 * Negative, because the fingers end closer together than they began.
 */
const CLOSING_PINCH = -50;
/**
 * In points per millisecond, as PanResponder measures speed.
 */
const FLICK_VELOCITY = 0.5;
const CLOSING_MS = 250;

// Gestures set these values from the script side, so their animations run there too.
const scripted = { useNativeDriver: false };
const eased = { ...scripted, easing: Easing.bezier(0.2833, 0.99, 0.31833, 0.99) };
const closing = { ...scripted, duration: CLOSING_MS };

/** The zoom view's state and movements. `onTurn` hears of each image to which the shopper moves. */
export function useZoom(geometry: Geometry, count: number, onTurn: (index: number) => void) {
  const { imageSize, zoomedX, shiftOver } = geometry;
  // With the default spacing in a window 375 wide, images are 374, so this is 374 / 375.
  const smallScale = imageSize / WINDOW_WIDTH;

  const [phase, setPhase] = useState<'closed' | 'opening' | 'open' | 'closing'>('closed');
  const [index, setIndex] = useState(0);
  const opacity = useAnimatedValue(0);
  const scale = useAnimatedValue(smallScale);
  const [shift] = useState(() => new Animated.ValueXY());
  const carouselPlace = useRef<Point>({ x: 0, y: 0 });
  // The first and latest distance reported in a sideways drag, or undefined when there is none.
  const drag = useRef<{ first: number; last: number }>(undefined);

  useEffect(
    () => () => {
      for (const value of [opacity, scale, shift]) value.stopAnimation();
    },
    [opacity, scale, shift],
  );

  /** Grows an image out of its place in the window. */
  const openAt = (imageIndex: number, place: Point) => {
    // The values are set before the phase changes, so the first frame shown already lies over the
    // carousel's image.
    carouselPlace.current = place;
    opacity.setValue(0);
    scale.setValue(smallScale);
    shift.setValue(shiftOver(imageIndex, place));
    setIndex(imageIndex);
    setPhase('opening');
    // The callback also runs when a movement is interrupted. Checking for `opening` keeps a close
    // that began meanwhile from being turned back into `open`.
    Animated.parallel(
      [
        Animated.spring(opacity, { ...scripted, toValue: 1 }),
        Animated.spring(scale, { ...scripted, toValue: 1 }),
        Animated.spring(shift, { ...scripted, toValue: { x: zoomedX(imageIndex), y: 0 } }),
      ],
      // An early drag takes over the shift, and must not leave the image half grown.
      { stopTogether: false },
    ).start(() => setPhase((latest) => (latest === 'opening' ? 'open' : latest)));
  };

  const closeZoom = () => {
    // Started anew, the movement would end at once.
    if (phase === 'closing') return;
    setPhase('closing');
    Animated.parallel([
      Animated.timing(opacity, { ...eased, ...closing, toValue: 0 }),
      Animated.timing(scale, { ...closing, toValue: smallScale }),
      Animated.timing(shift, { ...closing, toValue: shiftOver(index, carouselPlace.current) }),
    ]).start(() => setPhase('closed'));
  };

  const moveBy = (step: -1 | 0 | 1) => {
    // At the last of three images a step of 1 stays at 2: `onTurn` is not called, but the strip
    // still glides back into place.
    const next = clamp(index + step, 0, count - 1);
    setIndex(next);
    if (next !== index) onTurn(next);
    // Brings back what a vertical drag has faded, also when the step is 0.
    Animated.timing(opacity, { ...eased, toValue: 1 }).start();
    Animated.timing(shift, { ...eased, toValue: { x: zoomedX(next), y: 0 } }).start();
  };

  const releaseHorizontally = (vx: number) => {
    // Counts from the first reported move: 10 to 91 makes 81, enough to turn. Moving right
    // uncovers the previous image, hence the step of -1.
    const distance = drag.current ? drag.current.last - drag.current.first : 0;
    drag.current = undefined;
    if (distance > TURNING_DRAG || vx > FLICK_VELOCITY) moveBy(-1);
    else moveBy(distance < -TURNING_DRAG || vx < -FLICK_VELOCITY ? 1 : 0);
  };

  // In `sizeStyle` the shift stands before the scale, so it counts in window points at any size,
  // as `shiftOver` expects.
  const view = {
    zoomContainerWidth: geometry.zoomContainerWidth,
    gapSizeScaled: geometry.gapSizeScaled,
    currentZoomIndex: index,
    isOpeningZoom: phase !== 'open',
    opacityStyle: { opacity },
    sizeStyle: { transform: [...shift.getTranslateTransform(), { scale }] },
    closeZoom,
    goToZoomNext: () => moveBy(1),
    goToZoomPrev: () => moveBy(-1),

    handleItemMoveOutX(dx) {
      drag.current = { first: drag.current?.first ?? dx, last: dx };
      shift.setValue({ x: geometry.draggedX(index, dx), y: 0 });
    },
    handleItemMoveOutY(dy) {
      shift.setValue({ x: zoomedX(index), y: dy });
      // Fades out over half the window's height: in one 800 high, a drag of 100 leaves 0.75, and
      // 400 or more leaves 0.
      opacity.setValue(Math.max(0, 1 - Math.abs(dy) / (WINDOW_HEIGHT / 2)));
    },
    handleMoveRelease(_event, { dy, vx, vy }, isHorizontal) {
      if (isHorizontal) releaseHorizontally(vx);
      else if (Math.abs(dy) > CLOSING_DRAG || vy > FLICK_VELOCITY) closeZoom();
      else moveBy(0);
    },
    handleZoomRelease(spreadChange) {
      // One finger may have dragged the strip before the second came down.
      drag.current = undefined;
      if (spreadChange < CLOSING_PINCH) closeZoom();
      else moveBy(0);
    },
  } satisfies Omit<ZoomImagesProps, 'images'>;

  // Stays true while closing, so the modal remains until the image is back in its place.
  return { isZooming: phase !== 'closed', openAt, view };
}
