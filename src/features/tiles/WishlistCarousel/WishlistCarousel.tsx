/*
 * Draws the wishlist as a horizontal strip and announces a successful move to the bag in a band
 * that closes by itself. useWishlist supplies the list, and each tile runs its own actions,
 * reporting back through onAdded. The band belongs to the carousel and not to the tile, because a
 * tile disappears with its item. All hooks run before the early return, so their order stays the
 * same when the list empties or fills.
 */
import { memo, useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductListItem } from '@/commerce/records/productList';
import { OverlayHalfModal } from '@/components/HalfSheetModal/OverlayHalfModal';
import { GUTTER, sectionStyles } from '@/features/tiles/Recommendations/sectionStyles';
import { MESSAGE_SHOWING_TIME } from '@/foundation/constants/timing';
import { useAutoClose } from '@/foundation/hooks/useAutoClose';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { useWishlist } from './useWishlist';
import { WishlistTile } from './WishlistTile';

/**
 * Tiles are 250 wide, which leaves 10 of each slot free between neighbours.
 */
const SLOT_WIDTH = 260;

/** The wishlist as a strip of tiles, from which an item moves to the bag in one press. */
export const WishlistCarousel = memo(function WishlistCarousel({
  containerStyles,
}: {
  containerStyles?: StyleProp<ViewStyle>;
}) {
  const { data: wishlist } = useWishlist();
  const listId = wishlist?.id;
  const [isBandVisible, setBandVisible] = useState(false);

  useAutoClose(isBandVisible, () => setBandVisible(false), MESSAGE_SHOWING_TIME);

  // Keeps its identity until the list's id changes, so showing or hiding the band does not hand
  // the carousel a new renderer.
  const renderItem = useCallback(
    ({ item }: { item: ProductListItem }) => (
      // A lone item is drawn outside the list, where nothing else would key it.
      <WishlistTile key={item.id} item={item} listId={listId} onAdded={() => setBandVisible(true)} />
    ),
    [listId],
  );

  // A list that has not loaded and an empty one both draw nothing, not even the title.
  if (!wishlist?.items.length) return null;

  const title = string(keys.wishlist.yourWishlist);
  const addedToBag = string(keys.cart.addedToBag);
  return (
    <View role="region" aria-label={title} style={[sectionStyles.section, containerStyles]}>
      <BrandText role="heading" style={[sectionStyles.title, sectionStyles.aboveCarousel]}>
        {title}
      </BrandText>
      <View>
        <MultiCarousel
          data={wishlist.items}
          renderItem={renderItem}
          itemWidth={SLOT_WIDTH}
          hidePageIndicator
          contentContainerStyle={sectionStyles.tiles}
          style={wishlist.items.length === 1 && sectionStyles.loneTile}
        />
        <View style={styles.edge} />
      </View>
      <OverlayHalfModal
        accessibilityLabel={addedToBag}
        withoutHeader
        closeOnBackdrop
        isVisible={isBandVisible}
        onCloseModal={() => setBandVisible(false)}
        overlayStyle={styles.band}
      >
        <BrandText style={styles.bandText}>{addedToBag}</BrandText>
      </OverlayHalfModal>
    </View>
  );
});

/**
 * The edge lies over the tiles, so it lets touches through to what is beneath it.
 */
const styles = StyleSheet.create({
  // Hides the sliver of the previous tile.
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: GUTTER,
    backgroundColor: palette.systemBackgroundPrimary,
    pointerEvents: 'none',
  },
  band: { height: 100, alignItems: 'center', justifyContent: 'center' },
  bandText: { fontSize: textSize.body, letterSpacing: 1, textTransform: 'uppercase' },
});
