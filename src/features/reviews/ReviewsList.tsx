/*
 * Renders one entry per review: stars and date, fit, title, text, author and a helpful button.
 * Parts whose data is absent are left out, so a review with little more than an id and a rating
 * still renders. The entries come back as a bare array in the order given; sorting and the
 * reaction to a helpful press belong to the caller.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import type { Review } from '@/commerce/reviews/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { readDate } from '@/foundation/utils/readDate';
import { ReviewIndicator } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import { ProductDescription } from './ProductDescription';
import { ReviewFit } from './ReviewFit';

/**
 * Returns a render function rather than an element. styles is declared further down, so it must
 * not be read until rendering, when the module has finished loading.
 */
const star = (source: ImageSourcePropType) => () => (
  <Image source={source} resizeMode="contain" style={styles.star} />
);

/**
 * Keys match the props of ReviewIndicator, as the object is spread into it.
 */
const STARS = {
  renderEmptyStar: star(assetsImages.emptyStar),
  renderHalfStar: star(assetsImages.halfStar),
  renderFullStar: star(assetsImages.star),
};

/**
 * Gives month/day/year without padding; getMonth counts from 0, hence the + 1. An unreadable date
 * becomes an empty string instead of "NaN/NaN/NaN".
 */
function shortDate(created: string): string {
  const date = readDate(created, 'local');
  return Number.isNaN(date.getTime()) ? '' : `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`;
}

/**
 * Takes a whole review but reads just its user and badges. Without a name nothing is shown, not
 * even the verified badge. The badge depends on the key being present, whatever its value, and the
 * default {} covers a review whose badges are undefined.
 */
function AboutUser({ user: { name, location }, badges = {} }: Review) {
  if (!name) return null;
  return (
    <View style={styles.author}>
      <Text style={styles.note}>{location ? `${name} ${string(keys.reviews.from)} ${location}` : name}</Text>
      {'verifiedPurchaser' in badges && (
        <View style={[styles.row, styles.verified]}>
          <Image source={assetsImages.activeStepper} resizeMode="contain" style={styles.icon} />
          <Text style={styles.note}>{string(keys.reviews.verifiedBuyer)}</Text>
        </View>
      )}
    </View>
  );
}

/** The vote is the caller’s to cast. The count stands at 0. */
function HelpfulButton({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      aria-label={string(keys.accessibilityLabels.helpfulReview)}
      style={({ pressed }) => [styles.row, styles.helpful, pressed && styles.pressed]}
    >
      <Image source={assetsImages.helpful} resizeMode="contain" style={styles.icon} />
      <Text style={styles.note}>{string(keys.reviews.helpful, { count: 0 })}</Text>
    </Pressable>
  );
}

interface ReviewsListProps {
  reviews: Review[];
  /**
   * Receives the whole review, not just its id.
   */
  onHelpful?: (review: Review) => void;
}

export function ReviewsList({ reviews, onHelpful }: ReviewsListProps) {
  return reviews.map((review) => {
    // The first dimension is taken as the fit and later ones are not read. Its value goes through
    // Number, and one that is not numeric becomes NaN, which ReviewFit places in the middle.
    const [fit] = review.dimensions ?? [];
    // The id serves as React key and in testID, so it must be unique within the list. The !!
    // checks turn an empty string into false, which renders nothing.
    return (
      <View key={review.id} testID={`review-${review.id}`} style={styles.entry}>
        <View style={[styles.row, styles.rating]}>
          <ReviewIndicator value={review.rating} {...STARS} />
          {!!review.created && <Text style={styles.note}>{shortDate(review.created)}</Text>}
        </View>
        {fit && <ReviewFit fit={Number(fit.value)} />}
        {!!review.title && (
          <Text role="heading" style={styles.title}>
            {review.title}
          </Text>
        )}
        {!!review.text && <ProductDescription description={review.text} />}
        <AboutUser {...review} />
        <HelpfulButton onPress={() => onHelpful?.(review)} />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  entry: { gap: 14, paddingVertical: 24, borderBottomWidth: 1, borderColor: palette.borderTertiary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rating: { justifyContent: 'space-between' },
  star: { width: 14, height: 14, marginRight: 3 },
  title: fontStyle('large', { fontSize: textSize.sheetTitle, lineHeight: 24, letterSpacing: 0 }),
  note: fontStyle('small', { fontSize: textSize.label, lineHeight: 16, color: palette.textSecondary }),
  author: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 6 },
  verified: { paddingLeft: 10, borderLeftWidth: 1, borderColor: palette.separatorPrimary },
  icon: { width: 14, height: 14 },
  helpful: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.8 },
});
