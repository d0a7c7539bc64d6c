/*
 * Draws one slide of the wishlist carousel: a picture that opens the product, a heart that takes
 * it off the list, and the price and name below. The parent decides which slide shows its
 * information and which one is being removed, and this component reports touches and removals back
 * to it. A press on the picture goes to the designer first and otherwise to the overlay that opens
 * the product page.
 */
import { memo, useContext } from 'react';
import { Animated, type GestureResponderEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { getPressedCorner, withProductPagePreset } from '@/features/engagement/AnimatedScreen/pressedImage';
import { CARD_CLIPPING_MASK_WIDTH } from '@/features/engagement/carousels/cardSizes';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { WishlistItemPrice } from '@/features/tiles/WishlistCarousel/wishlistItemParts';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';
import { imgQueryParams, qmDfRvSqLifImageQueryRatio } from '@/foundation/constants/images';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useDebouncedChange } from '@/foundation/hooks/useDebouncedChange';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamily, fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { useAppStore } from '@/state/hooks';
import { getProductSetsCollection } from '@/state/selectors/wishlist';
import { pageOf, type WishlistCardItem } from './cardItems';

/**
 * The parent passes this to the carousel as peekSize. IMAGE_WIDTH subtracts the same value, so the
 * two have to stay one constant.
 */
export const PEEK_SIZE = 110;
const SLIDE_GAP = 10;
/**
 * The width of a carousel item less the gap to the next slide. On a screen 390 wide with a mask of
 * 20, the item would be 260 and the picture 250.
 */
const IMAGE_WIDTH = SCREEN_WIDTH - CARD_CLIPPING_MASK_WIDTH - PEEK_SIZE - SLIDE_GAP;
const WISHLIST_IMAGE_HEIGHT = 325;
const FADE_IN_MS = 400;
const FADE_OUT_MS = 100;

interface Props {
  item: WishlistCardItem;
  /** Only the slide in front shows its price and name, and only while the row is at rest. */
  showsInformation: boolean;
  isRemoveLoading: boolean;
  contentColor?: string;
  /**
   * Takes the id of the list item, not that of the product.
   */
  onRemove: (itemId: string) => void;
  onTouchMove: () => void;
}

/**
 * The memo spares the slides whose props stay the same when the row moves on or comes to rest,
 * which is why the parent hands down callbacks instead of new closures.
 */
export const WishListItem = memo(function WishListItem({ item, contentColor, ...props }: Props) {
  const { product, listItem } = item;
  const { getState } = useAppStore();
  const overlay = useContext(AnimatedScreenContext);
  const { openDesigner } = useOpenCYOInWebView();
  // The text comes in slowly and leaves quickly, as the duration is chosen by the direction of the
  // change. Only the opacity moves, so hidden text keeps its space and the slide its height.
  const opacity = useEasedValue(props.showsInformation ? 1 : 0, {
    from: 0,
    duration: props.showsInformation ? FADE_IN_MS : FADE_OUT_MS,
  });
  // In a browser, a slide that left at once would put its neighbour under the second click of a double one.
  const remove = useDebouncedChange(props.onRemove);
  // Everything from the first question mark is cut before the row's own image parameters are
  // added, so that two queries never end up in one address: "shoe.jpg?w=90" becomes "shoe.jpg"
  // plus zuZir.
  const uri = item.uri.replace(/\?.*/, '') + imgQueryParams.zuZir;
  // Without a colour this is false, which a style array skips, so the texts keep the colour of
  // their own styles.
  const tint = !!contentColor && { color: contentColor };

  function openProduct({ nativeEvent }: GestureResponderEvent) {
    // A true answer means that the designer has taken the press, and the product page must not
    // open on top of it.
    if (openDesigner(product)) return;
    // The product sets are read from the store at the moment of the press. The slide does not
    // subscribe to them, so it is not drawn again when they change.
    overlay.openProduct({
      ...pageOf(item, getProductSetsCollection(getState())),
      image: { uri: withProductPagePreset(uri) },
      imageDims: { width: IMAGE_WIDTH, height: IMAGE_WIDTH * qmDfRvSqLifImageQueryRatio },
      imagePosition: getPressedCorner(nativeEvent),
    });
  }

  return (
    <View role="group" aria-label={product.title} onTouchMove={props.onTouchMove} style={styles.slide}>
      <View>
        <Pressable
          role="button"
          aria-label={string(keys.accessibilityLabels.wishlistProductImage)}
          accessibilityHint={product.title}
          onPress={openProduct}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Image source={uri} style={styles.image} />
        </Pressable>
        <WishlistIcon
          accessibilityHint={product.title}
          disabled={props.isRemoveLoading}
          onPress={() => remove(listItem.id)}
          containerStyle={styles.heart}
          iconStyle={styles.heartIcon}
        />
        {props.isRemoveLoading ? <BusyVeil /> : null}
      </View>
      <Animated.View style={[styles.information, { opacity }]}>
        <WishlistItemPrice item={listItem} textStyle={tint} />
        {product.brand ? <Text style={[styles.brand, tint]}>{product.brand}</Text> : null}
        <Text style={[styles.title, tint]}>{product.title}</Text>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  slide: { width: IMAGE_WIDTH },
  pressed: { opacity: 0.7 },
  image: { height: WISHLIST_IMAGE_HEIGHT, backgroundColor: palette.imageBackground },
  heart: { top: 16, right: 18, width: 34, height: 34, borderRadius: 17 },
  heartIcon: { width: 15, height: 14 },
  information: { gap: 4, paddingTop: 14, paddingBottom: 6 },
  brand: fontStyle('small', {
    fontFamily,
    fontSize: textSize.fine,
    letterSpacing: 1,
    textTransform: 'uppercase',
  }),
  title: fontStyle('small', {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.name,
    lineHeight: 22,
    letterSpacing: 0,
  }),
});
