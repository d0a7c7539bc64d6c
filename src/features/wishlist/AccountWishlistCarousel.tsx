/*
 * Shows the wishlist as a carousel whose first card invites the shopper to add more. The list is
 * read through `ReadState`, which shows the invitation alone when there are no items and otherwise
 * hands the list to `Cards`. There the invitation and the items share one array, and a type guard
 * picks the card to draw.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { isCustomItemAccountWishlistCarousel } from '@/commerce/productLists/listItems';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { ReadState } from '@/components/ReadState/ReadState';
import { useWishlist } from '@/features/tiles/WishlistCarousel/useWishlist';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { AccountWishlistItem } from './AccountWishlistItem';
import { EmptyProductItem } from './EmptyProductItem';

const ITEM_WIDTH = 246;
/**
 * The carousel uses `id` as the key, so this one must differ from the ids of the list's items.
 */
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
  return (
    <ReadState read={useWishlist()} isEmpty={({ items }) => items.length === 0} empty={<Invitation />}>
      {(wishlist) => <Cards {...wishlist} />}
    </ReadState>
  );
}

function Cards({ id, items }: ProductList) {
  // Three items give four entries. The array is rebuilt when `items` changes, so other renders
  // hand the carousel the same data.
  const entries = useMemo<Entry[]>(() => [INVITATION, ...items], [items]);
  // The `id` inside `keyExtractor` is the entry's own; the one passed as `listId` is the
  // wishlist's.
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
          <AccountWishlistItem item={item} listId={id} imageWidth={ITEM_WIDTH} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  invitation: { flexGrow: 1 },
});
