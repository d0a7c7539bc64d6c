/*
 * Puts the zoom view and its page indicator into a modal above the app. State and handlers arrive
 * ready made in `view`, and the look comes from the carousel's own props. Each way to close calls
 * `view.closeZoom`, and the modal stays up until the owner turns `visible` off.
 */
import { Animated, StyleSheet } from 'react-native';
import { Modal } from '@/platform/modal/Modal';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { PageIndicator } from '@/qvcomponents/MultiCarousel/PageIndicator';
import { tr, trKeys } from '@/qvcomponents/translations';
import type { ZoomCarouselProps } from './types';
import { ZoomImages, type ZoomImagesProps } from './ZoomImages';

interface Props extends ZoomCarouselProps {
  visible: boolean;
  /**
   * Leaves out `images`, which come from the carousel's props.
   */
  view: Omit<ZoomImagesProps, 'images'>;
}

export function ZoomModal({ visible, view, images = [], ...props }: Props) {
  const { showArrow, renderCloseButton, closeButtonStyle, dotStyle, dotActiveStyle } = props;
  // At least 20 from the bottom: an inset of 34 gives 34, none gives 20.
  const clearOfSystemBar = { bottom: Math.max(20, getRootInsets().bottom) };

  // `renderModalContent` replaces everything inside, the indicator included, and gets only the
  // means to close.
  return (
    <Modal
      aria-label={tr.string(trKeys.keldane.zoomCarousel.actions.zoom.actionBtn)}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      onRequestClose={view.closeZoom}
    >
      {props.renderModalContent ? (
        props.renderModalContent(view.closeZoom)
      ) : (
        <>
          <ZoomImages {...view} {...{ images, showArrow, renderCloseButton, closeButtonStyle }} />
          <Animated.View
            style={[styles.indicator, clearOfSystemBar, view.opacityStyle, props.pageIndicatorZoomStyle]}
          >
            {props.renderPageIndicator ? (
              props.renderPageIndicator(view.currentZoomIndex, images.length)
            ) : (
              <PageIndicator
                currentIndex={view.currentZoomIndex}
                itemsCount={images.length}
                {...{ dotStyle, dotActiveStyle }}
              />
            )}
          </Animated.View>
        </>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({ indicator: { position: 'absolute', width: '100%' } });
