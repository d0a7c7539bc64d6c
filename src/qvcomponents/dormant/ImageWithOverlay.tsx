/*
 * Draws an image that fades in, with optional content laid over it. The overlay is stretched
 * across the whole wrapper, and the entry of `positions` chosen by `overlayPosition` aligns the
 * content inside it. `style` goes to the wrapper, while the image itself is shaped by
 * `imageProps`.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image, type ImageProps } from '@/platform/image/Image';

const FADE_MS = 300;

interface ImageWithOverlayProps {
  imageProps: ImageProps;
  overlay?: ReactNode;
  overlayPosition?: keyof typeof positions;
  style?: StyleProp<ViewStyle>;
}

/**
 * Spread after `transition`, so a `transition` in the caller's props replaces the default fade.
 */
const FadeInImage = (props: ImageProps) => <Image transition={FADE_MS} {...props} />;

export const ImageWithOverlay = memo(function ImageWithOverlay({
  imageProps,
  overlay,
  overlayPosition = 'bottomLeft',
  style,
}: ImageWithOverlayProps) {
  return (
    <View style={style}>
      <FadeInImage {...imageProps} />
      {overlay ? <View style={[StyleSheet.absoluteFill, positions[overlayPosition]]}>{overlay}</View> : null}
    </View>
  );
});

/**
 * A `View` lays out in a column, so `justifyContent` sets the vertical place and `alignItems` the
 * horizontal one.
 */
const positions = StyleSheet.create({
  topLeft: { justifyContent: 'flex-start', alignItems: 'flex-start' },
  topCenter: { justifyContent: 'flex-start', alignItems: 'center' },
  topRight: { justifyContent: 'flex-start', alignItems: 'flex-end' },
  centerLeft: { justifyContent: 'center', alignItems: 'flex-start' },
  center: { justifyContent: 'center', alignItems: 'center' },
  centerRight: { justifyContent: 'center', alignItems: 'flex-end' },
  bottomLeft: { justifyContent: 'flex-end', alignItems: 'flex-start' },
  bottomCenter: { justifyContent: 'flex-end', alignItems: 'center' },
  bottomRight: { justifyContent: 'flex-end', alignItems: 'flex-end' },
});
