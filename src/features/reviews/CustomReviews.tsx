/*
 * Shows a product's reviews in the form that type selects. The accordion is composed of two
 * others: it renders this same component as its title and again as its content. Sorting is not
 * done here: the chosen value goes to updateReview, and the caller supplies the reviews and sort
 * to show next.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Review } from '@/commerce/reviews/types';
import { Accordion } from '@/components/Accordion/Accordion';
import { Link } from '@/components/Link/Link';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { ReviewsList } from './ReviewsList';
import { ReviewsSortBy } from './ReviewsSortBy';

/** Only the count, a row that leads to the reviews, a section that opens to them, or the reviews themselves. */
type ReviewType = 'title' | 'link' | 'accordion' | 'normal';

interface CustomReviewsProps {
  type: ReviewType;
  /** Unknown until the reviews service has told. */
  reviewsCount?: number;
  reviews?: Review[];
  sort?: string;
  updateReview?: (query: { sort: string }) => void;
  /**
   * Used by the link form alone; without it a press does nothing.
   */
  onPress?: () => void;
}

/** A product's reviews in one of four presentations. */
export function CustomReviews(props: CustomReviewsProps) {
  const { type, reviewsCount: count, reviews = [], sort, updateReview, onPress } = props;
  const label = string(keys.accessibilityLabels.reviews);
  // Compares with undefined, not truthiness, so a known count of 0 still gets the text with a
  // number.
  const text = count === undefined ? label : string(keys.reviews.reviewsCount, { count });

  switch (type) {
    case 'title':
      return (
        <View style={styles.titleRow}>
          <Image source={assetsImages.reviewsIcon} resizeMode="contain" style={styles.icon} />
          <BrandText style={styles.title}>{text}</BrandText>
        </View>
      );
    case 'link':
      return <Link icon={assetsImages.reviewsIcon} title={text} label={label} onPress={() => onPress?.()} />;
    case 'accordion':
      // The title gets just the count, while the content gets all the props. type has to follow
      // the spread there: otherwise "accordion" would win and the component would nest itself
      // without end. Both states use the same arrow image, turned by 90 degrees when open.
      return (
        <Accordion
          title={<CustomReviews type="title" reviewsCount={count} />}
          accessibilityLabel={label}
          iconFormat="image"
          openIconImage={assetsImages.arrowRight}
          closedIconImage={assetsImages.arrowRight}
          openIconStyle={[styles.arrow, styles.turned]}
          closedIconStyle={styles.arrow}
          paddingHorizontal={20}
        >
          <CustomReviews {...props} type="normal" />
        </Accordion>
      );
    case 'normal':
      // With no reviews this yields false, which React renders as nothing, so the sort picker
      // disappears along with the list.
      return (
        reviews.length > 0 && (
          <>
            <ReviewsSortBy sort={sort} onSelected={(value) => updateReview?.({ sort: value })} />
            <ReviewsList reviews={reviews} />
          </>
        )
      );
  }
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20, height: 20 },
  title: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
  arrow: { width: 12, height: 12 },
  turned: { transform: [{ rotate: '90deg' }] },
});
