import { StyleSheet, View } from 'react-native';
import type { WishlistItemOptions } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useAppSelector } from '@/state/hooks';
import { getWishlistData } from '@/state/selectors/wishlist';
import { AccountWishlistItem } from './AccountWishlistItem';
import { EmptyProductItem } from './EmptyProductItem';

// Rounded down, or two cards could be a fraction of a pixel too wide for one row.
const CARD_WIDTH = Math.floor(SCREEN_WIDTH / 2);

/** The whole wishlist, two cards to a row. */
export function AccountWishlistGrid({ onAdded }: Pick<WishlistItemOptions, 'onAdded'>) {
  const wishlist = useAppSelector(getWishlistData);

  if (!wishlist?.items.length) {
    return (
      <EmptyProductItem
        emptyIcon={assetsImages.wishlistIconDeactive}
        emptyDescription={string(keys.account.accountWishlist.emptyWishlistDescription)}
      />
    );
  }
  return (
    <View style={styles.grid}>
      {wishlist.items.map((item) => (
        <AccountWishlistItem
          key={item.id}
          item={item}
          listId={wishlist.id}
          imageWidth={CARD_WIDTH}
          onAdded={onAdded}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 40 },
});
