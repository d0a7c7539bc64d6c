import { memo } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { isCustomizable } from '@/features/tiles/ProductTile/tileRules';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { keys, string } from '@/foundation/i18n/i18n';
import { ProductShelf } from './ProductShelf';
import { useOpenRecommendedProduct } from './useOpenRecommendedProduct';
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
  const products = useRecommendations(request);
  const openProduct = useOpenRecommendedProduct({ productFindingMethod, xSellType });
  const { openCustomizer } = useOpenCYOInWebView();

  const onPressProduct = (product: NormalizedProduct) => {
    if (onPressCarouselItem) onPressCarouselItem(product);
    else if (isCustomizable(product)) openCustomizer(product);
    else openProduct(product);
  };

  if (!products) return null;
  return (
    <ProductShelf
      title={string(keys.pdp.youMayAlsoLike)}
      imageLabel={string(keys.accessibilityLabels.recommendedProductImage)}
      products={products}
      onPressProduct={onPressProduct}
      showNotes
    />
  );
});

export const YmalCarousel = withFeature(RecommendedProductCarousel, Features.YMAL_CAROUSEL);
