/*
 * Draws one wishlist entry as a card with picture, heart, price, brand and title, and on request a
 * link that moves it to the bag. The work is done by `useWishlistItem`, which supplies the actions
 * and the busy and failure states; the card turns these into disabled controls, a veil and a
 * message. It is memoised, so a parent should pass a stable `onAdded`, or the card renders again
 * with its parent.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { TileBrand } from '@/features/tiles/Recommendations/tileParts';
import { useWishlistItem, type WishlistItemOptions } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import {
  canGoToBag,
  WishlistItemImage,
  WishlistItemPrice,
} from '@/features/tiles/WishlistCarousel/wishlistItemParts';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useDebouncedChange } from '@/foundation/hooks/useDebouncedChange';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { FlowingText } from '@/platform/text/FlowingText';

/** A wishlist card. It offers "Add To Bag" only when somebody listens for `onAdded`. */
export const AccountWishlistItem = memo(function AccountWishlistItem({
  imageWidth,
  ...options
}: WishlistItemOptions & { imageWidth: number }) {
  const { item, onAdded } = options;
  // The product can be missing. The text link is then disabled and the brand left out, but the
  // heart still works, so such an entry can be removed.
  const { product } = item;
  const { isBusy, failure, isFailureLasting, openItem, moveToBag, remove } = useWishlistItem(options);
  // In a browser, a card that left at once would put its neighbour under the second click of a double one.
  const onRemove = useDebouncedChange(remove);
  // Both debounced handlers are called through arrow functions, which keeps the press event from
  // reaching them as an argument.
  const onAddToBag = useDebouncedChange(moveToBag);

  // The veil comes last so that it lies over the rest of the card while an action runs.
  return (
    <View role="group" aria-label={product?.title} style={{ width: imageWidth }}>
      <WishlistItemImage item={item} width={imageWidth} onPress={openItem} />
      <View style={styles.details}>
        <WishlistIcon
          accessibilityHint={product?.title}
          disabled={isBusy}
          onPress={() => onRemove()}
          containerStyle={styles.heart}
        />
        <Pressable role="link" disabled={isBusy || !product} onPress={openItem} style={styles.texts}>
          <WishlistItemPrice item={item} />
          {product && <TileBrand product={product} />}
          <FlowingText style={styles.title}>{product?.title}</FlowingText>
        </Pressable>
        <ErrorMessage useAutoCloseMode={!isFailureLasting} isVisible={!!failure} message={failure} />
        {onAdded && canGoToBag(item) && (
          <Pressable
            role="button"
            aria-label={string(keys.accessibilityLabels.addToBag)}
            accessibilityHint={product?.title}
            disabled={isBusy}
            hitSlop={HIT_SLOP}
            onPress={() => onAddToBag()}
            style={styles.add}
          >
            <BrandText style={styles.addText}>{string(keys.account.accountWishlist.addToBag)}</BrandText>
          </Pressable>
        )}
      </View>
      {isBusy && <BusyVeil />}
    </View>
  );
});

/**
 * The heart is 25 wide and sits 5 from the edge, so it reaches 30 inwards. The texts end 32 from
 * that edge, 10 of padding and 22 of margin, and so stay clear of it. With `flexGrow` on the
 * details, the automatic top margin pushes the bag link to the bottom of a card that is stretched
 * to its row.
 */
const styles = StyleSheet.create({
  details: { flexGrow: 1, gap: 6, paddingTop: 10, paddingLeft: 15, paddingRight: 10 },
  heart: { top: 5, right: 5 },
  texts: { gap: 5, marginRight: 22 },
  title: fontStyle('small', { fontSize: textSize.label, lineHeight: 16 }),
  add: {
    marginTop: 'auto',
    alignSelf: 'flex-start',
    paddingTop: 14,
    paddingBottom: 2,
    borderBottomWidth: 1,
    borderBottomColor: palette.textPrimary,
  },
  addText: { fontSize: textSize.label, letterSpacing: 0.5, textTransform: 'uppercase' },
});
