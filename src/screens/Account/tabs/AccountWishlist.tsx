/*
 * Shows the full wishlist in its own tab and confirms each item added to the cart. The grid
 * reports an addition through a callback, which fills the sheet state that the modal is drawn
 * from.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { Spinner } from '@/components/Loading/Spinner';
import { AddedToCartModal } from '@/features/tiles/AddedToCart/AddedToCartModal';
import { AccountWishlistGrid } from '@/features/wishlist/AccountWishlistGrid';
import { useAppSelector } from '@/state/hooks';
import { getProductListsLoading, getWishlistId } from '@/state/selectors/wishlist';
import type { AccountTabProps } from './types';

export function AccountWishlist({ scrollY }: AccountTabProps) {
  // A load counts as a reload only once a wishlist id is known, so the spinner stays away while
  // loading without one.
  const isReloading = useAppSelector(
    (state) => getProductListsLoading(state) && Boolean(getWishlistId(state)),
  );
  // Open flag and item share one state, so opening the sheet and changing its item happen in a
  // single update.
  const [sheet, setSheet] = useState<{ isOpen: boolean; item?: CartItem }>({ isOpen: false });

  const onAdded = useCallback((item?: CartItem) => setSheet({ isOpen: true, item }), []);
  // The line stays, as the sheet still shows it on its way out.
  const closeModal = useCallback(() => setSheet(({ item }) => ({ isOpen: false, item })), []);

  return (
    <View style={styles.tab}>
      {isReloading && <Spinner style={styles.spinner} />}
      <AccountWishlistGrid scrollY={scrollY} onAdded={onAdded} />
      <AddedToCartModal {...sheet} closeModal={closeModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { paddingTop: 30, paddingBottom: 60 },
  // In the room above the cards, which stay where they are.
  spinner: { position: 'absolute', top: 5, left: 0, right: 0 },
});
