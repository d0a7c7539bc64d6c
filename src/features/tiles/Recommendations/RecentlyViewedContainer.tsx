/*
 * Draws the products the shopper has recently viewed as a shelf, without the one whose page it
 * stands on. The list comes from useRecentlyViewed, is filtered at render, and goes to
 * ProductShelf, which hides itself when the filter leaves nothing.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenProduct } from '@/features/tiles/useOpenProduct';
import { keys, string } from '@/foundation/i18n/i18n';
import { ProductShelf } from './ProductShelf';
import { useRecentlyViewed } from './useRecentlyViewed';

/** The ids are those of the product on the page, which the carousel leaves out. */
interface Props {
  pdpProductId?: string;
  pdpMasterProductId?: string;
  pdpSelectedProductId?: string;
  pdpSelectedMasterProductId?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/**
 * A prop that is not destructured here joins pageIds and is compared as an id, so a new prop of
 * another kind has to be taken out first.
 */
export const RecentlyViewedContainer = memo(function RecentlyViewedContainer({
  containerStyles,
  ...pageIds
}: Props) {
  const viewed = useRecentlyViewed();
  const openProduct = useOpenProduct();

  // Compares the product's own id and its master id with each id of the page. A viewed 'polo-M' of
  // master 'polo' is thus left out on the page of 'polo'.
  const isOnPage = (product: NormalizedProduct) =>
    [product.id, getMasterIdForPdp(product)].some((id) => Object.values(pageIds).includes(id));

  if (!viewed) return null;
  return (
    <ProductShelf
      title={string(keys.recentlyViewed.header)}
      imageLabel={string(keys.accessibilityLabels.recentlyViewedProductImage)}
      products={viewed.filter((product) => !isOnPage(product))}
      onPressProduct={openProduct}
      style={containerStyles}
    />
  );
});
