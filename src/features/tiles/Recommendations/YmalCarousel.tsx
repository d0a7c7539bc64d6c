/*
 * Draws the products of useRecommendations as a shelf with notes, and opens the one that is
 * pressed. The props that concern opening are split off, and the rest forms the request. What is
 * exported is this component wrapped by withFeature under its feature flag.
 */
import { memo } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenProduct } from '@/features/tiles/useOpenProduct';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { keys, string } from '@/foundation/i18n/i18n';
import { ProductShelf } from './ProductShelf';
import { type RecommendationsRequest, useRecommendations } from './useRecommendations';

interface Props extends RecommendationsRequest {
  /** Takes the place of opening the product, for a modal that must close first. */
  onPressCarouselItem?: (product: NormalizedProduct) => void;
}

const RecommendedProductCarousel = memo(function RecommendedProductCarousel({
  productFindingMethod,
  xSellType,
  onPressCarouselItem,
  ...request
}: Props) {
  // Gives no list until there is something to work with; an empty list is left to ProductShelf,
  // which draws nothing for it.
  const products = useRecommendations(request);
  // Called even when onPressCarouselItem takes its place, since a hook may not depend on a
  // condition.
  const openProduct = useOpenProduct({ productFindingMethod, xSellType });

  if (!products) return null;
  return (
    <ProductShelf
      title={string(keys.pdp.youMayAlsoLike)}
      imageLabel={string(keys.accessibilityLabels.recommendedProductImage)}
      products={products}
      onPressProduct={onPressCarouselItem ?? openProduct}
      showNotes
    />
  );
});

export const YmalCarousel = withFeature(RecommendedProductCarousel, Features.YMAL_CAROUSEL);
