/*
 * Draws a row of dots for a carousel, one for each slide, with the active one in full colour and
 * size unless the settings say otherwise. The row takes no touches, so swipes reach the carousel
 * beneath, and it is read out as a single image such as "2 / 5".
 */
import { range } from 'es-toolkit/math/range';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { toNumber } from './layout';

export interface Pagination {
  dotColor?: string;
  inactiveDotColor?: string;
  dotSize?: number;
  dotSpacing?: number;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
  /** "default" is below the carousel; any other word is over its lower edge. */
  position?: string;
  positionOffset?: number;
}

interface CarouselPaginationProps {
  pagination?: Pagination;
  containerStyle?: ViewStyle;
  count: number;
  /** Counted from 1. */
  activeIndex: number;
}

export function CarouselPagination({
  pagination,
  containerStyle,
  count,
  activeIndex,
}: CarouselPaginationProps) {
  if (!pagination || count === 0) return null;
  const {
    dotSize = 7,
    dotSpacing = 8,
    positionOffset = 0,
    inactiveDotOpacity = 0.5,
    inactiveDotScale = 0.5,
  } = pagination;
  // The inactive colour falls back to the active one, so by default only opacity and scale tell
  // the dots apart.
  const { dotColor = '#000', inactiveDotColor = dotColor } = pagination;

  // The negative left margin cancels the container's own inset. With a dot size of 10 and an
  // offset of 5, the top margin is 5 for "default" and -15 otherwise, which pulls the row up over
  // the carousel.
  const place = {
    marginLeft: -toNumber(containerStyle?.paddingLeft) - toNumber(containerStyle?.marginLeft),
    marginTop: pagination.position === 'default' ? positionOffset : -dotSize - positionOffset,
  };
  const dot = { width: dotSize, height: dotSize, borderRadius: dotSize / 2, marginHorizontal: dotSpacing };
  const active = { backgroundColor: dotColor };
  const inactive = {
    backgroundColor: inactiveDotColor,
    opacity: inactiveDotOpacity,
    transform: [{ scale: inactiveDotScale }],
  };

  return (
    <View accessible role="img" aria-label={`${activeIndex} / ${count}`} style={[styles.row, place]}>
      {range(1, count + 1).map((slide) => (
        <View key={slide} style={[dot, slide === activeIndex ? active : inactive]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', padding: 10, pointerEvents: 'none' },
});
