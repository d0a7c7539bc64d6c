/*
 * Turns pinches, drags and double taps into a transform of the children. Each gesture works out
 * the next zoom from the current one, the frame's size and, where the scale changes, its limits.
 * The zoom is a shared value, so it moves the content without a render, while the size is state
 * that layout fills in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { Frame, ZoomViewProps } from './types';
import { NO_ZOOM, panBy, scaleBy, toggleZoom } from './zoomGeometry';

export function ZoomView({ scaleLimits, style, children }: ZoomViewProps) {
  const [frame, setFrame] = useState<Frame>({ width: 0, height: 0 });
  const zoom = useSharedValue({ ...NO_ZOOM });

  const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
    zoom.set(scaleBy(zoom.get(), scaleChange, { x: focalX, y: focalY }, frame, scaleLimits));
  });

  // Until the content is enlarged, a drag belongs to the pager around it.
  const pan = Gesture.Pan()
    .averageTouches(true)
    .onTouchesDown((_event, gesture) => {
      // Failing at touch-down, rather than ignoring the movement, is what releases the touch to
      // the pager.
      if (zoom.get().scale <= scaleLimits.min) gesture.fail();
    })
    .onChange(({ changeX, changeY }) => {
      zoom.set(panBy(zoom.get(), { x: changeX, y: changeY }, frame));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onStart(({ x, y }) => {
      // Only this change is animated. Pinches and drags apply at once, to stay under the fingers.
      zoom.set(withTiming({ ...toggleZoom(zoom.get(), { x, y }, frame, scaleLimits) }));
    });

  const zoomStyle = useAnimatedStyle(() => {
    const { x, y, scale } = zoom.get();
    // The translation stands before the scale so that it is not enlarged: at scale 2, an x of 30
    // moves the content by 30, not 60.
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    <View style={[styles.frame, style]}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
        <View style={styles.fill} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
          <Animated.View style={[styles.fill, zoomStyle]}>{children}</Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { flex: 1 },
});
