import { memo, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { loadRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { getRecentlyViewed } from '@/state/selectors/recentlyViewed';
import { ProductShelf } from './ProductShelf';
import { useOpenRecommendedProduct } from './useOpenRecommendedProduct';

/** The ids are those of the product on the page, which the carousel leaves out. */
interface Props {
  pdpProductId?: string;
  pdpMasterProductId?: string;
  pdpSelectedProductId?: string;
  pdpSelectedMasterProductId?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

export const RecentlyViewedContainer = memo(function RecentlyViewedContainer({
  containerStyles,
  ...pageIds
}: Props) {
  const dispatch = useAppDispatch();
  const viewed = useAppSelector((state) => getRecentlyViewed(state).value);
  const openProduct = useOpenRecommendedProduct();

  useEffect(() => {
    if (!viewed) void loadRecentlyViewed(dispatch);
  }, [dispatch, viewed]);

  if (!viewed) return null;
  return (
    <ProductShelf
      title={string(keys.recentlyViewed.header)}
      imageLabel={string(keys.accessibilityLabels.recentlyViewedProductImage)}
      products={viewed.filter(({ id }) => !Object.values(pageIds).includes(id))}
      onPressProduct={openProduct}
      style={containerStyles}
    />
  );
});
