/*
 * Draws the totals of a product's reviews in up to three rows: the indicator with the average, a
 * line that counts the reviews, and the share of reviewers who recommend. Each built-in style
 * comes first in its array, so the caller's style can override it.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ReviewIndicator, type ReviewIndicatorProps } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import { color, padding } from '@/qvcomponents/theme/theme';
import { tr, trKeys } from '@/qvcomponents/translations';

interface ReviewsSummaryProps {
  /** The average rating. */
  value: number;
  count: number;
  /** The top of the scale. */
  base?: number;
  /** The percentage of reviewers who recommend the product. */
  recommend?: number;
  /**
   * Spread after `value`, so a `value` in here changes the indicator while the figure beside it
   * still shows the summary's own `value`.
   */
  reviewIndicatorProps?: ReviewIndicatorProps;
  reviewIndicatorTitleText?: string;
  /** Replaces the line that counts the reviews. */
  reviewIndicatorSubtitle?: string;
  hideReviewIndicatorSubtitle?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to all three rows. `reviewIndicatorRowStyle` comes after it and reaches the first row
   * only.
   */
  rowStyle?: StyleProp<ViewStyle>;
  reviewIndicatorRowStyle?: StyleProp<ViewStyle>;
  reviewIndicatorTitleTextStyle?: StyleProp<TextStyle>;
  averageStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  recommendStyle?: StyleProp<TextStyle>;
}

/**
 * Keeps at most one decimal and drops it when it is zero: 4.14 reads 4.1, and 3.96 rounds up to a
 * plain 4.
 */
const formatRating = (rating: number) => tr.number(rating, { maximumFractionDigits: 1 });

/**
 * The optional rows follow different rules. The subtitle falls back to the count only when it is
 * null or undefined, so an empty string stays empty. `recommend` is tested for truth, so 0 hides
 * its row just as a missing value does.
 */
export function ReviewsSummary({ value, count, base = 5, recommend, ...props }: ReviewsSummaryProps) {
  const styles = ReviewsSummaryStyles;
  const row = [styles.row, props.rowStyle];

  return (
    <View style={[styles.container, props.style]}>
      <View style={[row, props.reviewIndicatorRowStyle]}>
        {props.reviewIndicatorTitleText ? (
          <Text style={props.reviewIndicatorTitleTextStyle}>{props.reviewIndicatorTitleText}</Text>
        ) : null}
        <ReviewIndicator value={value} {...props.reviewIndicatorProps} />
        <Text style={[styles.averageStyle, props.averageStyle]}>
          {formatRating(value)} / {formatRating(base)}
        </Text>
      </View>
      {!props.hideReviewIndicatorSubtitle && (
        <View style={row}>
          <Text style={[styles.countStyle, props.countStyle]}>
            {props.reviewIndicatorSubtitle ?? `based on ${count} reviews`}
          </Text>
        </View>
      )}
      {recommend ? (
        <View style={row}>
          <Text style={[styles.recommendStyle, props.recommendStyle]}>
            {tr.string(trKeys.keldane.reviews.recommendCount, { recommendPercent: recommend })}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it only while
 * rendering, after the module has loaded.
 */
export const ReviewsSummaryStyles = StyleSheet.create({
  container: { padding: padding.wide, rowGap: padding.narrow },
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: padding.base },
  countStyle: {},
  averageStyle: { fontWeight: '500' },
  recommendStyle: { flexShrink: 1, color: color.gray },
});
