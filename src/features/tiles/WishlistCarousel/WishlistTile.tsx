/*
 * Draws one wish: its image, price, brand and title, with a button to move it to the bag where the
 * item allows that. State and actions come from useWishlistItem, called once per tile, so a busy
 * or failed tile does not affect its neighbours. An item may lack its product; brand and title are
 * then left out while the rest is still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { TileBrand, TileTitle } from '@/features/tiles/Recommendations/tileParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { useWishlistItem, type WishlistItemOptions } from './useWishlistItem';
import { canGoToBag, WishlistItemImage, WishlistItemPrice } from './wishlistItemParts';

/**
 * Shared by the tile and its image, whose height is derived from it.
 */
const WIDTH = 250;

export function WishlistTile(props: WishlistItemOptions) {
  const { item } = props;
  const { product } = item;
  // isFailureLasting turns off the message's automatic closing, for the case where the item is in
  // the bag but still on the list.
  const { isBusy, failure, isFailureLasting, openItem, moveToBag } = useWishlistItem(props);

  return (
    <View role="group" aria-label={product?.title} style={styles.tile}>
      <WishlistItemImage item={item} width={WIDTH} onPress={openItem} />
      <View style={styles.details}>
        <WishlistItemPrice item={item} />
        {product && <TileBrand product={product} />}
        {product && <TileTitle product={product} />}
        <ErrorMessage
          useAutoCloseMode={!isFailureLasting}
          isVisible={!!failure}
          message={failure}
          containerStyle={styles.error}
        />
      </View>
      {canGoToBag(item) && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.wishlist.addToBag)}
          accessibilityLabel={string(keys.accessibilityLabels.addToBag)}
          accessibilityHint={product?.title}
          disabled={isBusy}
          handleOnPress={moveToBag}
        />
      )}
      {isBusy && <BusyVeil />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, width: WIDTH },
  // Grows, so that the buttons of neighbouring tiles stand in one line.
  details: { flexGrow: 1, gap: 4, paddingTop: 14, paddingBottom: 16 },
  error: { marginTop: 4 },
});
