import { StyleSheet, View } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import { useWishlist } from '@/features/tiles/WishlistCarousel/useWishlist';
import type { WishlistItemOptions } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { AccountWishlistItem } from './AccountWishlistItem';
import { EmptyProductItem } from './EmptyProductItem';

// Rounded down, or two cards could be a fraction of a pixel too wide for one row.
const CARD_WIDTH = Math.floor(SCREEN_WIDTH / 2);

/** The whole wishlist, two cards to a row. */
export function AccountWishlistGrid({ onAdded }: Pick<WishlistItemOptions, 'onAdded'>) {
  return (
    <ReadState
      read={useWishlist()}
      isEmpty={({ items }) => items.length === 0}
      empty={
        <EmptyProductItem
          emptyIcon={assetsImages.wishlistIconDeactive}
          emptyDescription={string(keys.account.accountWishlist.emptyWishlistDescription)}
        />
      }
    >
      {({ id, items }) => (
        <View style={styles.grid}>
          {items.map((item) => (
            <AccountWishlistItem
              key={item.id}
              item={item}
              listId={id}
              imageWidth={CARD_WIDTH}
              onAdded={onAdded}
            />
          ))}
        </View>
      )}
    </ReadState>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 40 },
});
