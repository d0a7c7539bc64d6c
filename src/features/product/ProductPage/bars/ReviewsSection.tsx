/*
 * Shows the reviews row for a product, reads its review count and opens the reviews page on a
 * press. The count goes both to the row and to the page it opens, and the whole row is wrapped in
 * the REVIEWS feature.
 */
import { useQuery } from '@tanstack/react-query';
import { memo } from 'react';
import { pdpReviewsEngagementAnalyticsEvent } from '@/analytics/events/product';
import { fetchReviewSummary } from '@/commerce/reviews/fetchReviews';
import type { Selection } from '@/features/product/ProductPage/types';
import { CustomReviews } from '@/features/reviews/CustomReviews';
import { toReviews } from '@/foundation/destinations/product';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { useNavigator } from '@/framework/navigator/useNavigator';

type Props = Pick<Selection, 'selectedProduct' | 'selectedVariant'>;

const Reviews = memo(function Reviews({ selectedProduct, selectedVariant }: Props) {
  const { id } = selectedProduct;
  const navigator = useNavigator();
  // The count is undefined while loading and after a failed first read, which keeps "not known"
  // apart from a real zero.
  const { data: reviewsCount } = useQuery({
    queryKey: ['reviewsCount', id],
    // A summary without a count becomes 0, since a query function may not resolve to undefined.
    queryFn: async () => (await fetchReviewSummary(id))?.reviewCount ?? 0,
  });

  const openReviews = () => {
    if (!id) return;
    pdpReviewsEngagementAnalyticsEvent(selectedProduct);
    // The path takes the product's id, while productId names the chosen variant, or the product
    // again when none is chosen.
    void navigator.open(...toReviews(id, { reviewsCount, productId: selectedVariant?.id ?? id }));
  };

  return <CustomReviews type="link" reviewsCount={reviewsCount} onPress={openReviews} />;
});

export const ReviewsSection = withFeature(Reviews, Features.REVIEWS);
