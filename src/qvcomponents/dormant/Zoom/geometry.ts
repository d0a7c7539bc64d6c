import { Dimensions, type GestureResponderEvent } from 'react-native';

export const { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } = Dimensions.get('window');

export interface Spacing {
  /** How much of the neighbouring image shows. */
  peekSize?: number;
  /** At least 1. */
  gapSize?: number;
  centerMode?: boolean;
}

export interface Point {
  x: number;
  y: number;
}

/** The carousel's square images, and the zoom view's strip, in which each is as wide as the window. */
export function getGeometry({ peekSize = 0, gapSize, centerMode }: Spacing, count: number) {
  const gap = gapSize || 1;
  const itemWidth = centerMode ? WINDOW_WIDTH - 2 * peekSize - gap : WINDOW_WIDTH - peekSize;
  const imageSize = itemWidth - gap;
  const gapSizeScaled = (gap * WINDOW_WIDTH) / imageSize;
  const zoomContainerWidth = WINDOW_WIDTH * count + gap * (count - 1);
  // The strip shrinks about its centre, which moves its left edge in by half of this.
  const shrinkage = zoomContainerWidth * (1 - imageSize / WINDOW_WIDTH);
  const zoomedX = (index: number) => -index * (WINDOW_WIDTH + gapSizeScaled);

  return {
    gap,
    imageSize,
    gapSizeScaled,
    zoomContainerWidth,
    carouselPeek: peekSize + (centerMode ? gap / 2 : 0),
    /** The strip's shift that fills the window with one image. */
    zoomedX,

    /** The shift that lays an image of the shrunken strip over its place in the window. */
    shiftOver: (index: number, place: Point): Point => ({
      x: -index * itemWidth - shrinkage / 2 + place.x,
      y: (imageSize - WINDOW_HEIGHT) / 2 + place.y,
    }),

    /** Past either end, the strip follows only a third of the finger's way. */
    draggedX(index: number, dx: number): number {
      const x = zoomedX(index) + dx;
      const end = zoomedX(count - 1);
      if (x > 0) return x / 3;
      return x < end ? end + dx / 3 : x;
    },
  };
}

export type Geometry = ReturnType<typeof getGeometry>;

/** The distance between the first two fingers, when there are two. */
export function spreadOf({ nativeEvent }: GestureResponderEvent): number | undefined {
  const [first, second] = nativeEvent.touches;
  return first && second && Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
}
