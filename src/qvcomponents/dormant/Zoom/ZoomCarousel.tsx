/*
 * Shows square images in a carousel and opens the current one to the whole window, by a button or
 * by two fingers moving apart. Opening measures the current image's element and hands its place to
 * `useZoom`, whose state `ZoomModal` then draws. Turning a page in the zoom view goes back to the
 * carousel through its controller. The current index follows the carousel's own slide changes, and
 * the thumbnails and the next opening both read it.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { kitImages } from '@/qvcomponents/kitImages';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import type { FadeOptions } from '@/qvcomponents/MultiCarousel/useCarouselFade';
import type { CarouselController } from '@/qvcomponents/MultiCarousel/useCarouselPages';
import { tr, trKeys } from '@/qvcomponents/translations';
import { getGeometry } from './geometry';
import { Thumbnails } from './Thumbnails';
import type { ImageElements, ZoomCarouselProps } from './types';
import { useSpreadToOpen } from './useSpreadToOpen';
import { useZoom } from './useZoom';
import type { ZoomImage } from './ZoomImages';
import { ZoomModal } from './ZoomModal';

/**
 * Gives the `uri` where there is one, otherwise the source itself, such as the number of a bundled
 * image.
 */
const identityOf = ({ src }: ZoomImage) => (typeof src === 'object' && 'uri' in src && src.uri) || src;

/**
 * Compares by identity, so a render that rebuilds `{ uri }` objects with the same address does not
 * run the animation. A slot that was empty before does not run it either.
 */
const itemUpdated: FadeOptions<ZoomImage>['itemUpdated'] = (previous, next, _index, runAnimation) => {
  if (previous && next?.src && identityOf(previous) !== identityOf(next)) runAnimation();
};

function ZoomButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={tr.string(trKeys.keldane.zoomCarousel.actions.fullscreen.actionBtn)}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={styles.zoomButton}
    >
      <Image source={kitImages.search} style={styles.zoomIcon} />
    </TouchableOpacity>
  );
}

/** A gallery of square images, each of which opens to the whole window. */
export function ZoomCarousel(props: ZoomCarouselProps) {
  const { images = [], renderImage, renderZoomButton, renderThumbnails } = props;
  const [spacing] = useState({
    peekSize: props.peekSize,
    gapSize: props.gapSize,
    centerMode: props.centerMode,
  });
  // Worked out on each render, because the number of images may change while the spacing stays.
  const geometry = getGeometry(spacing, images.length);
  const { gap, imageSize } = geometry;
  const fill = props.fillContainer && styles.fill;
  // In a window 375 wide with a peek of 20 and a gap of 10, an item takes 375 - 40 - 10 = 325. A
  // padding of 20 + 5 = 25 on either side fills up the 375 and centres it.
  const centring = spacing.centerMode && { paddingHorizontal: geometry.carouselPeek };

  // Set only by `onSlideChange`. A thumbnail press asks the controller to move and leaves this
  // alone.
  const [currentIndex, setCurrentIndex] = useState(0);
  // One array for the component's whole life, changed in place: refs write to it and `openZoom`
  // reads it, with no need for a render.
  const [elements] = useState<ImageElements>([]);
  // Empty until the carousel hands over its controller; until then `goTo` calls do nothing.
  const carousel = useRef<CarouselController>(undefined);
  const handleThumbPress = (index: number) => void carousel.current?.goTo(index);

  // The carousel moves along unseen, so that closing returns to the image last shown.
  const zoom = useZoom(geometry, images.length, (index) =>
    carousel.current?.goTo(index, { animated: false }),
  );
  // Measures at the moment of opening, since the page may have scrolled since the last time. With
  // no element at the index nothing happens. For a frame 300 wide and 500 high, the square begins
  // (500 - 300) / 2 = 100 below the frame's top.
  const openZoom = () =>
    elements[currentIndex]?.measureInWindow((x, y, width, height) => {
      // With `fillContainer` the square picture stands in the middle of a taller frame.
      zoom.openAt(currentIndex, { x, y: y + (props.fillContainer ? (height - width) / 2 : 0) });
    });
  const spreadHandlers = useSpreadToOpen(openZoom);

  const renderItem = ({ item, index }: { item: ZoomImage; index: number }) => {
    if (renderImage) return renderImage(item, index, elements, imageSize, imageSize, openZoom);
    // Either padding adds one gap to the image, so an item is `imageSize + gap` wide in both
    // modes, as the geometry reckons. The inner view is the one measured, and
    // `collapsable={false}` keeps it from being optimised away on the native side.
    return (
      <View style={[spacing.centerMode ? { paddingHorizontal: gap / 2 } : { paddingRight: gap }, fill]}>
        <View
          ref={(element) => {
            // React passes null when the view goes, so an image that is no longer mounted cannot
            // be measured.
            elements[index] = element;
          }}
          collapsable={false}
          style={[{ width: imageSize, height: imageSize }, fill]}
        >
          <Image source={item.src} resizeMode="contain" style={styles.image} />
        </View>
      </View>
    );
  };

  // `props` are spread first into the modal and the thumbnails, so the values worked out here win
  // over any of the same name.
  return (
    <View style={fill}>
      <View {...spreadHandlers} style={props.fillContainer && styles.grow}>
        <MultiCarousel
          data={images}
          renderItem={renderItem}
          itemsPerPage={1}
          tabIndex={0}
          peekSize={geometry.carouselPeek}
          centerMode={spacing.centerMode}
          itemUpdated={itemUpdated}
          carouselController={(controller) => {
            carousel.current = controller;
          }}
          onSlideChange={({ nextIndex }) => setCurrentIndex(nextIndex)}
          showArrow={props.showArrow}
          nextArrowOnBlur={props.nextArrowOnBlur}
          renderPageIndicator={props.renderPageIndicator}
          dotStyle={props.dotStyle}
          dotActiveStyle={props.dotActiveStyle}
          pageIndicatorStyle={props.pageIndicatorStyle}
          contentContainerStyle={[centring, props.contentContainerStyle]}
          style={fill}
          itemStyle={fill}
        />
        {!props.hideZoomButton && (
          <View style={[styles.zoomButtonFrame, props.zoomButtonStyle]}>
            {renderZoomButton ? renderZoomButton(openZoom) : <ZoomButton onPress={openZoom} />}
          </View>
        )}
      </View>
      <ZoomModal {...props} visible={zoom.isZooming} view={zoom.view} />
      {props.showThumbnails &&
        (renderThumbnails ? (
          renderThumbnails(currentIndex, handleThumbPress)
        ) : (
          <Thumbnails {...props} images={images} currentIndex={currentIndex} onPress={handleThumbPress} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { height: '100%' },
  grow: { flex: 1 },
  image: { width: '100%', height: '100%' },
  zoomButtonFrame: { position: 'absolute', right: 50, bottom: 30, zIndex: 101 },
  zoomButton: { opacity: 0.5 },
  zoomIcon: { width: 25, height: 25 },
});
