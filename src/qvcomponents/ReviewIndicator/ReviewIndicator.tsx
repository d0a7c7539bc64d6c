/*
 * Draws a rating as five stars, each full, half or empty, and announces the whole row as one
 * picture with the rounded number in its label. The built-in stars are made once per drawing and
 * reused at each place, unless the caller's renderer supplies one.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';
import { STAR_SIZE, ReviewIndicatorStyles as styles } from './ReviewIndicatorStyles';

/**
 * Counted from one so that a star's number compares directly with the rating.
 */
const STARS = [1, 2, 3, 4, 5];

export interface ReviewIndicatorProps {
  /** Out of five; drawn to the nearest half star. */
  value?: number;
  style?: StyleProp<ViewStyle>;
  itemSize?: number;
  itemColor?: string;
  emptyColor?: string;
  renderEmptyStar?: () => ReactNode;
  renderHalfStar?: () => ReactNode;
  renderFullStar?: () => ReactNode;
}

export function ReviewIndicator({
  value = 0,
  itemSize = STAR_SIZE,
  itemColor,
  emptyColor,
  ...props
}: ReviewIndicatorProps) {
  // 3.7 doubles to 7.4, rounds to 7 and halves to 3.5: three full stars, a half one for star 4, as
  // 4 - 0.5 is 3.5, and an empty one.
  const rating = Math.round(value * 2) / 2;
  const size = { width: itemSize, fontSize: itemSize };
  // A star is a picture in a box of its own size: larger system text would be cut off there.
  const drawStar = (style: StyleProp<TextStyle>) => (
    <Text allowFontScaling={false} style={[styles.star, size, style]}>
      ★
    </Text>
  );
  const full = drawStar(!!itemColor && { color: itemColor });
  const empty = drawStar([styles.emptyStar, !!emptyColor && { color: emptyColor }]);
  // Two clipped boxes share one star's width, the left showing the start of a full star and the
  // right the end of an empty one.
  const half = (
    <View style={[styles.halfStarContainer, { width: itemSize }]}>
      <View style={styles.starHalfLeftWrap}>{full}</View>
      <View style={styles.starHalfRightWrap}>{empty}</View>
    </View>
  );

  const renderStar = (star: number) => {
    // A renderer that answers null or undefined falls back to the built-in star.
    if (star <= rating) return props.renderFullStar?.() ?? full;
    if (star - 0.5 === rating) return props.renderHalfStar?.() ?? half;
    return props.renderEmptyStar?.() ?? empty;
  };

  return (
    <View
      accessible
      role="img"
      aria-label={`${rating} ${tr.string(trKeys.keldane.reviews.indicatorDefault)}`}
      style={[styles.container, props.style]}
    >
      {STARS.map((star) => (
        <Fragment key={star}>{renderStar(star)}</Fragment>
      ))}
    </View>
  );
}
