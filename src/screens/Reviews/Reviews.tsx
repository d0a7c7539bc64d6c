/*
 * Shows the reviews of one product inside the app's common screen frame and keeps their number in
 * the title. The product id comes from the route data or, failing that, from the link, and
 * useReviewPages loads the reviews for it. All that the hook returns is spread into
 * PDPReviewComponent, so a field added there arrives as a prop without a change here.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { NotFound } from '@/features/shell/NotFound';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { ReviewsRouteData } from '@/foundation/destinations/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { PDPReviewComponent } from './PDPReviewComponent';
import { useReviewPages } from './useReviewPages';

function ReviewsScreen({ componentId }: ScreenProps) {
  const data = useRouteData<ReviewsRouteData>();
  const params = useRouteParams();
  // A link brings no route data.
  const productId = data.productId || decodeLeniently(params.productId ?? '');
  const pages = useReviewPages(productId);
  // A fetched count replaces the one the route brought, even when it is 0, as ?? passes over just
  // null and undefined: 0 fetched and 12 from the route give 0.
  const count = pages.statistics?.reviewCount ?? data.reviewsCount;
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'reviews', 'pdp');

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={
        count === undefined
          ? string(keys.accessibilityLabels.reviews)
          : string(keys.screenTitles.reviews, { count })
      }
      scroll={false}
      headerComponentProps={{ showBottomBorder: true }}
    >
      <PDPReviewComponent productId={productId} {...pages} />
    </ScreenWrapper>
  );
}

/** A link can lead here where there are no reviews. */
export const Reviews = featureEnabled(Features.REVIEWS) ? ReviewsScreen : NotFound;
