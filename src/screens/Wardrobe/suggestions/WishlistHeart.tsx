/*
 * Places a small wishlist heart in the top right corner of a suggestion. The hook supplies the
 * icon, the progress flag and the press handler, so nothing is stored here.
 */
import { StyleSheet } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useWishlistPLPIcon } from '@/features/tiles/ProductTile/useWishlistPLPIcon';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';

/** A heart that changes at once, and goes back by itself when the change fails. */
export function WishlistHeart({ item }: { item: NormalizedProduct }) {
  // The heart is disabled while a change is in progress.
  const heart = useWishlistPLPIcon(item.id, { product: item, actsAtOnce: true });

  return (
    <WishlistIcon
      source={heart.wishlistIcon}
      accessibilityHint={item.title}
      disabled={heart.wishlistActionInProgress}
      onPress={heart.handleClickWishlistCta}
      containerStyle={styles.heart}
      iconStyle={styles.icon}
    />
  );
}

/**
 * A radius of 14 is more than half of 27, so the heart's background is round.
 */
const styles = StyleSheet.create({
  heart: { top: 15, right: 15, width: 27, height: 27, borderRadius: 14 },
  icon: { width: 13, height: 13 },
});
