import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { isCustomItemAccountWishlistCarousel } from '@/commerce/productLists/listItems';
import type { ProductListItem } from '@/commerce/records/productList';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { useAppSelector } from '@/state/hooks';
import { getWishlistData } from '@/state/selectors/wishlist';
import { AccountWishlistItem } from './AccountWishlistItem';
import { EmptyProductItem } from './EmptyProductItem';

const ITEM_WIDTH = 246;
const INVITATION = { id: 'invitation', isCustomItem: true } as const;

type Entry = typeof INVITATION | ProductListItem;

const Invitation = () => (
  <EmptyProductItem
    carousel
    emptyIcon={assetsImages.wishlistIconDeactive}
    emptyTitle={string(keys.account.accountWishlist.emptyWishlist)}
    emptyDescription={string(keys.account.accountWishlist.emptyWishlistDescription)}
    containerStyles={styles.invitation}
  />
);

/** The wishlist as a strip of cards, after an invitation to add to it. */
export function AccountWishlistCarousel() {
  const wishlist = useAppSelector(getWishlistData);
  const entries = useMemo<Entry[]>(() => [INVITATION, ...(wishlist?.items ?? [])], [wishlist]);
  if (entries.length === 1) return <Invitation />;

  return (
    <MultiCarousel
      data={entries}
      keyExtractor={({ id }) => id}
      itemWidth={ITEM_WIDTH}
      hidePageIndicator
      renderItem={({ item }) =>
        isCustomItemAccountWishlistCarousel(item) ? (
          <Invitation />
        ) : (
          <AccountWishlistItem item={item} listId={wishlist?.id} imageWidth={ITEM_WIDTH} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  invitation: { flexGrow: 1 },
});
