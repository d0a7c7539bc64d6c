import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { getCartItemsMasterProductIds } from '@/commerce/cart/lines';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { pendingComponent } from '@/foundation/pending/pending';
import { YmalCarousel } from '@/src/components/Recommendations/YmalCarousel';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

const WishlistCarouselContainer = pendingComponent<{ componentId: string }>('checkout');

interface BagCarouselsProps {
  componentId: string;
  disableUpdatingRecommendedProducts: boolean;
}

export function BagCarousels({ componentId, disableUpdatingRecommendedProducts }: BagCarouselsProps) {
  const productIds = useAppSelector(
    (state) => getCartItemsMasterProductIds(getCart(state) ?? undefined),
    shallowEqual,
  );

  return (
    <View style={styles.carousels}>
      {featureEnabled(Features.WISHLIST) && <WishlistCarouselContainer componentId={componentId} />}
      {featureEnabled(Features.YMAL_CAROUSEL) && (
        <YmalCarousel
          recommenderKey="CART"
          productIds={productIds}
          disableUpdatingProducts={disableUpdatingRecommendedProducts}
        />
      )}
    </View>
  );
}

// Gaps in place of margins, so that a carousel with nothing to show takes no room.
const styles = StyleSheet.create({ carousels: { gap: 55, paddingTop: 35, paddingBottom: 30 } });
