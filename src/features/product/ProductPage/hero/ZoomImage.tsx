/*
 * Wraps one picture in a zoomable view that limits the scale.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PDP_IMAGE_ZOOM_SCALE } from '@/foundation/constants/layout';
import { Image } from '@/platform/image/Image';
import { ZoomView } from '@/platform/zoom/ZoomView';

export function ZoomImage({ source, style }: { source: string; style?: StyleProp<ViewStyle> }) {
  // The picture fills the zoom view, so the style passed in has to give it a size. Turning
  // downscaling off keeps detail for zooming in.
  return (
    <ZoomView scaleLimits={PDP_IMAGE_ZOOM_SCALE} style={style}>
      <Image source={source} contentFit="contain" allowDownscaling={false} style={StyleSheet.absoluteFill} />
    </ZoomView>
  );
}
