/*
 * Draws pictures in rows that alternate between the left and right edge, and ties their opacity
 * and vertical shift to the scroll position of the surrounding story. The box is measured on
 * layout and kept in state; the geometry helper turns it and the pictures into a row height, a
 * drift curve and a fade curve per row. Each curve is then interpolated from the animated scroll
 * value that the context shares.
 */
import { memo, useContext, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import type { ImageSource } from '@/commerce/records/engagement';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { isOdd } from '@/foundation/utils/lists';
import { Image } from '@/platform/image/Image';
import { Picture } from './Picture';
import { gridImageSize, parallaxGeometry } from './parallaxGeometry';

interface GridImage {
  key?: string;
  source?: ImageSource;
  size?: { width?: number; height?: number };
  resizeMode?: string;
}

interface Props {
  items?: GridImage[];
  backgroundImage?: { source?: ImageSource } | null;
}

/** Pictures to the left and right in turn, which fade in and drift upwards as their story scrolls. */
export const ParallaxImageGrid = memo(function ParallaxImageGrid({ items, backgroundImage }: Props) {
  const { scrollAnimatedY } = useContext(EngagementContext);
  // The first render works with zeros; onLayout then stores the real position and height, and the
  // curves are computed again.
  const [box, setBox] = useState({ y: 0, height: 0 });
  const pictures = recordsOf(items);
  // This return stays below the hooks, so that their order is the same with and without pictures.
  if (pictures.length === 0) return null;

  const { rowHeight, backgroundHeight, drift, fadeOf } = parallaxGeometry(pictures, box, SCREEN_HEIGHT);
  // Clamping holds a curve at its end values outside its range. Without a scroll value the result
  // is undefined, and the callers fall back to no shift and full opacity.
  const follow = (curve: typeof drift) => scrollAnimatedY?.interpolate({ ...curve, extrapolate: 'clamp' });

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setBox(layout)}
      style={backgroundImage && { height: backgroundHeight }}
    >
      {backgroundImage ? (
        <Image source={cdnSwap(backgroundImage.source)} style={StyleSheet.absoluteFill} />
      ) : null}
      <Animated.View style={{ transform: [{ translateY: follow(drift) ?? 0 }] }}>
        {pictures.map((picture, index) => {
          const size = gridImageSize(picture);
          const opacity = follow(fadeOf(index, size.height)) ?? 1;
          return (
            <Animated.View
              key={picture.key ?? index}
              style={[styles.row, isOdd(index) && styles.right, { height: rowHeight, opacity }]}
            >
              <Picture uri={cdnSwap(picture.source)?.uri} resizeMode={picture.resizeMode} style={size} />
            </Animated.View>
          );
        })}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 20 },
  right: { justifyContent: 'flex-end' },
});
