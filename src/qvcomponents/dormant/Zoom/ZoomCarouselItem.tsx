/*
 * Turns the touches on one zoomed image into either a pinch or a drag along one axis. A pinch is
 * handled here, by scaling and shifting the image, and only its outcome is reported. A drag moves
 * nothing here: its distances go to the owner, which moves the whole strip. What a gesture has
 * become is kept until the next touch begins.
 */
import { memo, type ReactNode, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useLatest } from '@/platform/utils/useLatest';
import { spreadOf, WINDOW_WIDTH } from './geometry';

export interface ZoomCarouselItemProps {
  /**
   * Gets the distance since the touch began, not the step since the last move.
   */
  onItemMoveOutX: (dx: number) => void;
  onItemMoveOutY: (dy: number) => void;
  /**
   * `isHorizontal` is false also for a tap, which never chose an axis.
   */
  onMoveRelease: (
    event: GestureResponderEvent,
    gesture: PanResponderGestureState,
    isHorizontal: boolean,
  ) => void;
  /** Gets how much further apart the fingers ended than they began. */
  onZoomRelease: (spreadChange: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An image of the zoom view. It magnifies for as long as a pinch lasts, and reports drags to its owner. */
export const ZoomCarouselItem = memo(function ZoomCarouselItem(props: ZoomCarouselItemProps) {
  // The responder is made once, so it must read its callbacks through this; otherwise it would
  // keep calling those of the first render, with their old index.
  const latest = useLatest(props);
  const scale = useAnimatedValue(1);
  const [shift] = useState(() => new Animated.ValueXY());

  const [responder] = useState(() => {
    // Once set, it lasts until the next touch: lifting one of two fingers does not turn the pinch
    // into a drag.
    let pinch: { firstSpread: number; change: number } | undefined;
    let axis: 'x' | 'y' | undefined;

    const magnify = (spread: number, { dx, dy }: PanResponderGestureState) => {
      pinch ??= { firstSpread: spread, change: 0 };
      pinch.change = spread - pinch.firstSpread;
      // In a window 375 wide, fingers that part by 75 give 450 / 375 = 1.2. The floor of 1 keeps
      // the factor above zero for the division below.
      const factor = Math.max(1, WINDOW_WIDTH + pinch.change) / WINDOW_WIDTH;
      scale.setValue(factor);
      // The scale stands before the shift in the transform and so enlarges it. Dividing first
      // cancels that: 60 / 1.2 = 50 is drawn as 60, and the image keeps to the finger.
      shift.setValue({ x: dx / factor, y: dy / factor });
    };

    const drag = ({ dx, dy }: PanResponderGestureState) => {
      // The first move decides, a tie counting as horizontal, and later moves cannot change the
      // axis.
      axis ??= Math.abs(dx) >= Math.abs(dy) ? 'x' : 'y';
      if (axis === 'x') latest.current.onItemMoveOutX(dx);
      else latest.current.onItemMoveOutY(dy);
    };

    const release = (event: GestureResponderEvent, gesture: PanResponderGestureState) => {
      if (!pinch) return latest.current.onMoveRelease(event, gesture, axis === 'x');
      Animated.parallel([
        Animated.spring(scale, { toValue: 1, useNativeDriver: false }),
        Animated.spring(shift, { toValue: { x: 0, y: 0 }, useNativeDriver: false }),
      ]).start();
      latest.current.onZoomRelease(pinch.change);
    };

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // Refuses other views that ask for the touch, so a drag is not broken off halfway.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        pinch = undefined;
        axis = undefined;
      },
      onPanResponderMove(event, gesture) {
        const spread = spreadOf(event);
        if (spread !== undefined) magnify(spread, gesture);
        else if (!pinch) drag(gesture);
      },
      onPanResponderRelease: release,
      // The system can take a touch away without asking.
      onPanResponderTerminate: release,
    });
  });

  return (
    <Animated.View
      {...responder.panHandlers}
      style={[props.style, { transform: [{ scale }, ...shift.getTranslateTransform()] }]}
    >
      {props.children}
    </Animated.View>
  );
});
