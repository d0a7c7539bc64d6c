/*
 * Shows a product's reviews one page at a time, with their summary, a notice for failures and
 * buttons to turn the page. All data and actions come in as the ReviewPages bundle, so the
 * component itself owns only the handle of its scroll view. A turn or a new sort is passed to that
 * bundle, whose next values render the result.
 */
import { useRef } from 'react';
import { type ScrollView as ScrollHandle, StyleSheet, View } from 'react-native';
import { REVIEWS_PER_PAGE } from '@/commerce/reviews/BazaarvoiceDataSource';
import { IconButton } from '@/components/IconButton/IconButton';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { CustomReviews } from '@/features/reviews/CustomReviews';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { ReviewsRatingsSummary } from './ReviewsRatingsSummary';
import type { ReviewPages } from './useReviewPages';

/**
 * Needs at least one review: with none, the first page would be announced as 1–0. The caller
 * renders it only for a filled list.
 */
function PageButtons({
  page,
  pageCount,
  reviews,
  statistics,
  onTurn,
}: Pick<ReviewPages, 'page' | 'pageCount' | 'reviews' | 'statistics'> & { onTurn: (step: 1 | -1) => void }) {
  // A screen reader stays at the button, and the page turns above it.
  const before = (page - 1) * REVIEWS_PER_PAGE;
  // Pages count from 1. With 10 to a page, page 3 holding 5 reviews gives 21–25. The end comes
  // from the reviews present, so a short last page reads correctly.
  const current = `${before + 1}–${before + reviews.length}`;
  // The total is undefined when the statistics are missing, since reviews can show without them.
  useChangeAnnouncement(string(keys.pagination.title, { current, total: statistics?.reviewCount }));

  // Both buttons share one arrow image, and a negative step turns it by 180 degrees.
  const button = (step: 1 | -1, label: string, disabled: boolean) => (
    <IconButton
      source={assetsImages.rightBlockArrow}
      label={label}
      disabled={disabled}
      onPress={() => onTurn(step)}
      style={[styles.pageButton, disabled && styles.disabled]}
      iconStyle={[styles.arrow, step < 0 && styles.turned]}
    />
  );
  return (
    <View style={styles.pageButtons}>
      {button(-1, string(keys.reviews.previousPage), page === 1)}
      {button(1, string(keys.reviews.nextPage), page === pageCount)}
    </View>
  );
}

export function PDPReviewComponent({ productId, ...pages }: ReviewPages & { productId: string }) {
  const { statistics, reviews } = pages;
  const frame = useRef<ScrollHandle>(null);

  // The buttons stand below the reviews, so the view jumps back to the top, without waiting for
  // the new page.
  function turnPage(step: 1 | -1) {
    pages.turnPage(step);
    frame.current?.scrollTo({ y: 0, animated: false });
  }

  // Loading replaces the whole scroll view, and the frame ref is null meanwhile.
  if (pages.loading) {
    return <PageSpinner style={styles.loading} />;
  }
  // The parts appear independently: a failure adds its notice above the reviews that are still
  // held, and missing statistics hide only the summary. Of what CustomReviews reports, only the
  // sort is used.
  return (
    <ScrollView ref={frame} contentContainerStyle={styles.page}>
      {statistics && (
        <ReviewsRatingsSummary
          productId={productId}
          rating={statistics.averageRating}
          reviewsCount={statistics.reviewCount}
          ratingDistribution={statistics.ratingDistribution}
        />
      )}
      {pages.hasFailed && <PageNotice message={string(keys.errors.common)} onRetry={pages.retry} />}
      <CustomReviews
        type="normal"
        reviews={reviews}
        sort={pages.sort}
        updateReview={({ sort }) => pages.chooseSort(sort)}
      />
      {reviews.length > 0 && <PageButtons {...pages} onTurn={turnPage} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  page: { flexGrow: 1, paddingHorizontal: 20, paddingVertical: 30 },
  pageButtons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 24 },
  pageButton: { width: 44, height: 44, borderWidth: 1, borderColor: palette.bordersPrimary },
  disabled: { opacity: 0.5 },
  arrow: { width: 14, height: 14 },
  turned: { transform: [{ rotate: '180deg' }] },
});
