/*
 * Draws the pressed picture on its way to the top of the screen. The shared progress value drives
 * position and scale together, so they start and arrive at the same time. The parent ends it
 * through the land handle, after which nothing is drawn.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import type { Flight } from './getFlight';
import type { PressedImage } from './types';

export interface FlyingImageHandle {
  /** Takes it away, once the page that it flew to shows the picture itself. */
  land(): void;
}

interface Props {
  ref: Ref<FlyingImageHandle>;
  opening: PressedImage;
  flight: Flight;
  /** 0 over the pressed picture, 1 at the top of the screen. */
  progress: Animated.Value;
}

export function FlyingImage({ ref, opening, flight, progress }: Props) {
  const { image, imageDims, imagePosition } = opening;
  const [hasLanded, setHasLanded] = useState(false);
  useImperativeHandle(ref, () => ({ land: () => setHasLanded(true) }), []);
  if (hasLanded) return null;

  // With a picture 160 wide on a screen of 400, the scale ends at 2.5 and translateX at 120.
  // Growing about the centre adds 120 on each side, so the left edge comes to rest at 0.
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const transform = [
    { translateY: between(imagePosition.y, flight.target.y) },
    { translateX: between(imagePosition.x, flight.target.x) },
    { scale: between(1, flight.scale) },
  ];

  return (
    <Animated.View style={[styles.frame, { width: imageDims.width, height: flight.height, transform }]}>
      <Image source={image} contentFit="cover" style={styles.image} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, backgroundColor: palette.fullTransparent },
  image: { flex: 1 },
});
