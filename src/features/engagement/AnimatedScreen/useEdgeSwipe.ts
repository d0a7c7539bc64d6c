/*
 * Turns touches into sideways moves of the overlay. The capture handler asks before the views
 * inside can take the touch, and once taken, the swipe is not given up on request. The release
 * then either closes the overlay or slides it back.
 */
import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { AnimationDuration } from '@/foundation/constants/timing';
import { isIos } from '@/foundation/utils/os';
import { useLatest } from '@/platform/utils/useLatest';
import type { AnimatedPDPProps } from './types';

const EDGE_WIDTH = 15;
const TAKE_OVER_AT = 20;
const MAX_VERTICAL_TRAVEL = 5;

type Movement = Pick<PanResponderGestureState, 'numberActiveTouches' | 'moveX' | 'dx' | 'dy'>;

/**
 * The start is moveX - dx: a finger at 25 that moved 15 began at 10, within the edge.
 */
export const isEdgeSwipe = ({ numberActiveTouches, moveX, dx, dy }: Movement): boolean =>
  numberActiveTouches === 1 &&
  Math.abs(dy) < MAX_VERTICAL_TRAVEL &&
  moveX > TAKE_OVER_AT &&
  moveX - dx < EDGE_WIDTH;

/** On iOS, the handlers with which a swipe from the left edge drags the overlay and closes it past the middle. */
export function useEdgeSwipe(
  overlay: Pick<AnimatedPDPProps, 'onCloseScreen' | 'onSetScreenGlobalPositionX'>,
) {
  const latest = useLatest(overlay);

  // The responder is made once so that a render cannot replace it mid-swipe, and it reads the
  // callbacks through latest.
  const [responder] = useState(() => {
    const slideBack = () => latest.current.onSetScreenGlobalPositionX(0, AnimationDuration.Short);
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, gesture) => isIos && isEdgeSwipe(gesture),
      onPanResponderMove: (_, { moveX, x0 }) =>
        latest.current.onSetScreenGlobalPositionX(Math.max(0, moveX - x0)),
      onPanResponderRelease: (_, { moveX }) =>
        moveX > SCREEN_WIDTH / 2 ? latest.current.onCloseScreen() : slideBack(),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: slideBack,
    });
  });

  return responder.panHandlers;
}
