import { useRef } from 'react';
import { ActivityIndicator, type ScrollView as ScrollHandle, StyleSheet, Text, View } from 'react-native';
import { sortOptionsForReviews } from '@/commerce/reviews/fetchReviews';
import { IconButton } from '@/components/IconButton/IconButton';
import { SelectPickerField } from '@/components/SelectPickerField/SelectPickerField';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { ReviewsList } from './ReviewsList';
import { ReviewsRatingsSummary } from './ReviewsRatingsSummary';
import type { ReviewPages } from './useReviewPages';

function ReviewsSortBy({ sort, chooseSort }: Pick<ReviewPages, 'sort' | 'chooseSort'>) {
  return (
    <View>
      <Text style={styles.caption}>{string(keys.reviews.sortBy)}</Text>
      <SelectPickerField
        items={sortOptionsForReviews}
        formFieldName="sortBy"
        selectedValue={sort}
        setFormField={(_, value) => chooseSort(value)}
        title={string(keys.reviews.selectSort)}
        accessibilityLabel={string(keys.accessibilityLabels.sortReviewsPicker)}
        containerStyles={styles.picker}
      />
    </View>
  );
}

export function PDPReviewComponent({ productId, ...pages }: ReviewPages & { productId: string }) {
  const { statistics, reviews, page, pageCount } = pages;
  const frame = useRef<ScrollHandle>(null);

  const pageButton = (step: 1 | -1, label: string, disabled: boolean) => (
    <IconButton
      source={assetsImages.rightBlockArrow}
      label={label}
      disabled={disabled}
      onPress={() => {
        pages.turnPage(step);
        frame.current?.scrollTo({ y: 0, animated: false });
      }}
      style={[styles.pageButton, disabled && styles.disabled]}
      iconStyle={[styles.arrow, step < 0 && styles.turned]}
    />
  );

  if (pages.loading) {
    return (
      <ActivityIndicator
        aria-label={string(keys.accessibilityLabels.loading)}
        color={palette.textPrimary}
        style={styles.loading}
      />
    );
  }
  if (pages.hasFailed) return <PageNotice message={string(keys.errors.common)} />;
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
      {reviews.length > 0 && (
        <>
          <ReviewsSortBy sort={pages.sort} chooseSort={pages.chooseSort} />
          <ReviewsList reviews={reviews} />
          <View style={styles.pageButtons}>
            {pageButton(-1, string(keys.reviews.previousPage), page === 1)}
            {pageButton(1, string(keys.reviews.nextPage), page === pageCount)}
          </View>
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  page: { paddingHorizontal: 20, paddingVertical: 30 },
  caption: fontStyle('small', { marginBottom: 10, letterSpacing: 1, textTransform: 'uppercase' }),
  picker: { marginBottom: 10 },
  pageButtons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 24 },
  pageButton: { width: 44, height: 44, borderWidth: 1, borderColor: palette.bordersPrimary },
  disabled: { opacity: 0.5 },
  arrow: { width: 14, height: 14 },
  turned: { transform: [{ rotate: '180deg' }] },
});
