import { memo, useEffect, useState } from 'react';
import { pdpReviewsEngagementAnalyticsEvent } from '@/analytics/events/product';
import { fetchReviewSummary } from '@/commerce/reviews/fetchReviews';
import type { Selection } from '@/features/product/ProductPage/types';
import { CustomReviews } from '@/features/reviews/CustomReviews';
import { toReviews } from '@/foundation/destinations/product';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { followRequest } from '@/foundation/utils/followRequest';
import { useNavigator } from '@/framework/navigator/useNavigator';

type Props = Pick<Selection, 'selectedProduct' | 'selectedVariant'>;

const Reviews = memo(function Reviews({ selectedProduct, selectedVariant }: Props) {
  const { id } = selectedProduct;
  const navigator = useNavigator();
  const [held, setHeld] = useState<{ id: string; count: number }>();
  const reviewsCount = held?.id === id ? held.count : 0;

  useEffect(
    () =>
      followRequest(fetchReviewSummary(selectedProduct.id), (summary) => {
        if (summary) setHeld({ id: selectedProduct.id, count: summary.reviewCount });
      }),
    [selectedProduct],
  );

  const openReviews = () => {
    if (!id) return;
    pdpReviewsEngagementAnalyticsEvent(selectedProduct);
    void navigator.open(...toReviews(id, { reviewsCount, productId: selectedVariant?.id ?? id }));
  };

  return <CustomReviews type="link" reviewsCount={reviewsCount} onPress={openReviews} />;
});

export const ReviewsSection = withFeature(Reviews, Features.REVIEWS);
