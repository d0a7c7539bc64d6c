/*
 * Draws the summary of a product's ratings: the stars, the number of reviews, a bar for each
 * rating value and a button to write a review. The numbers all come in as props, and the one thing
 * it looks up itself is whether a review can be written.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ReviewStatistics } from '@/commerce/reviews/types';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { useWriteReview } from '@/features/reviews/useWriteReview';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ReviewIndicator } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';

const texts = keys.reviewsRatingsSummaryComponent;

/**
 * The bars are shares of reviewsCount, so it has to count the same reviews as ratingDistribution.
 * Each value in the distribution also serves as a React key and must not occur twice.
 */
interface Props extends Pick<ReviewStatistics, 'ratingDistribution'> {
  productId: string;
  rating: number;
  reviewsCount: number;
}

/**
 * memo compares the props by identity, so a ratingDistribution array built anew on each render of
 * the parent would draw this again. A bar's width is its share in percent: 30 of 120 reviews give
 * 25%. With no reviews the divisor is 1, which keeps 0 / 0 from giving NaN%.
 */
export const ReviewsRatingsSummary = memo(function ReviewsRatingsSummary({
  productId,
  rating,
  reviewsCount,
  ratingDistribution,
}: Props) {
  // This may be empty, and then the button is left out.
  const writeReview = useWriteReview();

  return (
    <View style={styles.summary}>
      <ReviewIndicator
        value={rating}
        itemSize={21}
        itemColor={palette.buttonPrimary}
        emptyColor={palette.buttonInactive}
        style={styles.stars}
      />
      <Text style={styles.basedOn}>{string(texts.basedOn, { count: reviewsCount })}</Text>
      {ratingDistribution.map(({ value, count }) => (
        <View key={value} accessible style={styles.row}>
          <Text style={styles.value}>{`${value} ${string(texts.stars)}`}</Text>
          <View style={styles.bar}>
            <View style={[styles.fill, { width: `${(100 * count) / (reviewsCount || 1)}%` }]} />
          </View>
          <Text style={styles.count}>{count}</Text>
        </View>
      ))}
      {writeReview ? (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(texts.writeReview)}
          handleOnPress={() => writeReview(productId)}
          style={styles.write}
        />
      ) : null}
    </View>
  );
});

/**
 * The bar lays out its child in a column, so flex: 1 on the fill covers the height while the
 * inline width sets the length. The bar's hidden overflow cuts the fill to the rounded corners.
 */
const styles = StyleSheet.create({
  summary: { marginBottom: 36 },
  stars: { alignSelf: 'center' },
  basedOn: fontStyle('base', { marginTop: 8, marginBottom: 18, fontWeight: '400', textAlign: 'center' }),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 6,
  },
  value: fontStyle('small', { minWidth: 46, fontSize: textSize.label }),
  count: fontStyle('small', { minWidth: 24, fontSize: textSize.label, textAlign: 'right' }),
  bar: {
    flex: 1,
    maxWidth: 225,
    height: 8,
    overflow: 'hidden',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: palette.bordersPrimary,
  },
  fill: { flex: 1, backgroundColor: palette.buttonPrimary },
  write: { minHeight: 55, marginTop: 24 },
});
