/*
 * Draws the product carousels at the end of the bag page: the wishlist's first, then
 * recommendations built from the products in the cart, if their feature flag is on. It takes no
 * props, as both the product ids and the unchecked flag come from the store.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { getCartItemsMasterProductIds } from '@/commerce/cart/lines';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { WishlistCarouselContainer } from '@/features/tiles/WishlistCarousel/WishlistCarouselContainer';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useAppSelector } from '@/state/hooks';
import { getCart, getIsBagUnchecked } from '@/state/selectors/cart';

export function BagCarousels() {
  const isUnchecked = useAppSelector(getIsBagUnchecked);
  // shallowEqual compares the ids one by one, so a cart update that leaves the same ids in the
  // same order doesn't render the carousels again, even when the selector builds a new array.
  const productIds = useAppSelector(
    (state) => getCartItemsMasterProductIds(getCart(state) ?? undefined),
    shallowEqual,
  );

  return (
    <View style={styles.carousels}>
      <WishlistCarouselContainer />
      {featureEnabled(Features.YMAL_CAROUSEL) && (
        <YmalCarousel recommenderKey="CART" productIds={productIds} disableUpdatingProducts={isUnchecked} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ carousels: { paddingTop: 15, paddingBottom: 10 } });
