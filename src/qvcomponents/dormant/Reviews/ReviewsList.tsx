/*
 * Draws reviews in a scrolling column, giving each its own fields and then what the list shares
 * among them.
 */
import { StyleSheet } from 'react-native';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { ReviewItem } from './ReviewItem';
import type { ReviewFields, ReviewItemProps, ReviewLook, ReviewOptions } from './types';

interface ReviewsListProps extends ReviewOptions {
  reviews: readonly ReviewFields[];
  reviewStyle?: ReviewLook;
  /** Given to every review last, so it wins even over the review's own fields. */
  reviewItemProps?: Partial<ReviewItemProps>;
}

/**
 * Later spreads win: a review's own fields, then `reviewStyle`, then the options, then
 * `reviewItemProps`. A review without an `id` is keyed by its position, so reordering such reviews
 * can move row state between them.
 */
export function ReviewsList({ reviews, reviewStyle, reviewItemProps, ...options }: ReviewsListProps) {
  return (
    <ScrollView style={styles.list}>
      {reviews.map((review, position) => (
        <ReviewItem
          key={review.id ?? position}
          {...review}
          {...reviewStyle}
          {...options}
          {...reviewItemProps}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 } });
