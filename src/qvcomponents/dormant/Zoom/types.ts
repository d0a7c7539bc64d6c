import type { ReactNode } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import type { MultiCarouselProps } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import type { Spacing } from './geometry';
import type { ThumbnailLook } from './Thumbnails';
import type { ZoomImage, ZoomImagesProps } from './ZoomImages';

/** By index, the elements out of which the zoom view grows. */
export type ImageElements = (Pick<View, 'measureInWindow'> | null)[];

type CarouselOptions = Pick<
  MultiCarouselProps<ZoomImage>,
  | 'showArrow'
  | 'dotStyle'
  | 'dotActiveStyle'
  | 'pageIndicatorStyle'
  | 'renderPageIndicator'
  | 'nextArrowOnBlur'
  | 'contentContainerStyle'
>;

/** The spacing is read once, when the carousel is made. */
export interface ZoomCarouselProps
  extends Spacing,
    CarouselOptions,
    ThumbnailLook,
    Pick<ZoomImagesProps, 'renderCloseButton' | 'closeButtonStyle'> {
  images?: readonly ZoomImage[];
  fillContainer?: boolean;
  hideZoomButton?: boolean;
  showThumbnails?: boolean;
  /** Must put its element into `elements` at `index`, or the zoom will not open. */
  renderImage?: (
    item: ZoomImage,
    index: number,
    elements: ImageElements,
    imageWidth: number,
    imageHeight: number,
    openZoom: () => void,
  ) => ReactNode;
  renderModalContent?: (closeZoom: () => void) => ReactNode;
  renderZoomButton?: (openZoom: () => void) => ReactNode;
  renderThumbnails?: (currentIndex: number, handleThumbPress: (index: number) => void) => ReactNode;
  zoomButtonStyle?: StyleProp<ViewStyle>;
  pageIndicatorZoomStyle?: StyleProp<ViewStyle>;
}
