/*
 * Lays all images side by side at the width of the window and puts a background, a close button
 * and optional arrows around them. It keeps no state: the owner passes the index, the animated
 * styles and the handlers, and every gesture or press goes back through those. The strip moves and
 * scales as a whole by `sizeStyle`, while `opacityStyle` fades the background and controls apart
 * from the images.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { CarouselArrow } from '@/qvcomponents/MultiCarousel/CarouselArrow';
import { tr, trKeys } from '@/qvcomponents/translations';
import { WINDOW_WIDTH } from './geometry';
import { ZoomCarouselItem, type ZoomCarouselItemProps } from './ZoomCarouselItem';

type AnimatedStyle = Animated.WithAnimatedValue<ViewStyle>;

export interface ZoomImage {
  src: ImageSourcePropType;
  /** Shown in the zoom view in place of `src`. */
  zoomSrc?: ImageSourcePropType;
}

export interface ZoomImagesProps {
  images: readonly ZoomImage[];
  /**
   * Also fixes the centre about which the strip scales, so it must be the width used to work out
   * the shift.
   */
  zoomContainerWidth: number;
  /**
   * The gap at full size, which shrinks to the carousel's gap along with the images. With a gap of
   * 10 and images of 315 in a window of 375 it is about 11.9, and 11.9 × 0.84 is 10 again.
   */
  gapSizeScaled: number;
  currentZoomIndex: number;
  /** While the view opens or closes, only the current image shows. */
  isOpeningZoom?: boolean;
  /**
   * An arrow shows only where there is an image to go to: of three images, the first has just the
   * next arrow, and a single image has none.
   */
  showArrow?: boolean;
  /**
   * Every image gets the same handlers and none passes its index, so the owner must act on the
   * current image.
   */
  handleItemMoveOutX: ZoomCarouselItemProps['onItemMoveOutX'];
  handleItemMoveOutY: ZoomCarouselItemProps['onItemMoveOutY'];
  handleMoveRelease: ZoomCarouselItemProps['onMoveRelease'];
  handleZoomRelease: ZoomCarouselItemProps['onZoomRelease'];
  closeZoom: () => void;
  goToZoomNext: () => void;
  goToZoomPrev: () => void;
  renderCloseButton?: (closeZoom: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** How far the background and the controls show. */
  opacityStyle?: AnimatedStyle;
  /** The strip's shift and scale. */
  sizeStyle?: AnimatedStyle;
}

/**
 * Draws the cross from two thin strokes. Both are positioned absolutely, so they share the centre
 * of the 44 square, and turned by 45 and 135 degrees they meet at a right angle.
 */
function CloseButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={tr.string(trKeys.keldane.selector.close)}
      onPress={onPress}
      style={styles.cross}
    >
      <View style={[styles.stroke, styles.falling]} />
      <View style={[styles.stroke, styles.rising]} />
    </TouchableOpacity>
  );
}

/** The zoom view: a strip of images as wide as the window, and its controls. */
export function ZoomImages({ images, currentZoomIndex, opacityStyle, closeZoom, ...props }: ZoomImagesProps) {
  // Keeps 30 from the top, or more where the inset is larger: an inset of 20 gives 30, one of 59
  // gives 59. `closeButtonStyle` comes later in the list and can override it.
  const clearOfStatusBar = { top: Math.max(30, getRootInsets().top) };

  // Later children lie on top: background, strip, close button, arrows. The arrows' layer covers
  // the window, and its `box-none` lets touches between the arrows through to the strip and the
  // close button.
  return (
    <View style={[styles.frame, props.style]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.background, opacityStyle]} />
      <Animated.View
        style={[
          styles.strip,
          { width: props.zoomContainerWidth, columnGap: props.gapSizeScaled },
          props.sizeStyle,
        ]}
      >
        {images.map(({ src, zoomSrc = src }, index) => {
          // Keyed by position, so an image may occur twice, and each item keeps its gesture state
          // when the index changes.
          const key = `image-${index}`;
          return (
            <ZoomCarouselItem
              key={key}
              onItemMoveOutX={props.handleItemMoveOutX}
              onItemMoveOutY={props.handleItemMoveOutY}
              onMoveRelease={props.handleMoveRelease}
              onZoomRelease={props.handleZoomRelease}
              style={index === currentZoomIndex ? styles.current : props.isOpeningZoom && styles.unseen}
            >
              <Image source={zoomSrc} resizeMode="contain" style={styles.image} />
            </ZoomCarouselItem>
          );
        })}
      </Animated.View>
      <Animated.View style={[styles.close, clearOfStatusBar, opacityStyle, props.closeButtonStyle]}>
        {props.renderCloseButton ? props.renderCloseButton(closeZoom) : <CloseButton onPress={closeZoom} />}
      </Animated.View>
      {props.showArrow && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.arrows, opacityStyle]}>
          {currentZoomIndex > 0 && <CarouselArrow direction="prev" onPress={props.goToZoomPrev} />}
          {currentZoomIndex < images.length - 1 && (
            <CarouselArrow direction="next" onPress={props.goToZoomNext} />
          )}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  background: { backgroundColor: 'white' },
  strip: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Magnified, it covers its neighbours.
  current: { zIndex: 1 },
  unseen: { opacity: 0 },
  image: { width: WINDOW_WIDTH, height: WINDOW_WIDTH },
  close: { position: 'absolute', left: 10 },
  cross: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  stroke: { position: 'absolute', width: 35, height: 1, backgroundColor: '#555' },
  falling: { transform: [{ rotate: '45deg' }] },
  rising: { transform: [{ rotate: '135deg' }] },
  arrows: { pointerEvents: 'box-none' },
});
