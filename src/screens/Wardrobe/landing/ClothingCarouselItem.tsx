/*
 * Draws one piece of the row as a photo with words under it, which can be pressed. The parent
 * decides which piece is chosen, and a press only reports the id to it. The browsing value that
 * all items share enlarges the photo and styles the words, while two flags tell an item whether it
 * must give way to another.
 */
import { memo } from 'react';
import { Animated, Pressable, StyleSheet, Text } from 'react-native';
import { findOwnColorImage } from '@/commerce/products/cardImages';
import type { NormalizedProduct } from '@/commerce/records/product';
import { imgQueryParams } from '@/foundation/constants/images';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { Image } from '@/platform/image/Image';
import { riseStyle } from '@/screens/Wardrobe/Rising';
import { lettering, TRANSITION_DISTANCE, TRANSITION_MS } from '@/screens/Wardrobe/wardrobeLook';

/**
 * The row uses this same number for its offsets, snapping and padding, so an item must be drawn
 * exactly this wide.
 */
export const WIDTHOFITEM = 320;
/**
 * A photo 320 high grows to 432, which is 56 more above and 56 more below.
 */
const ZOOM = 1.35;
/** How far an enlarged photo reaches beyond each of its edges. */
export const ZOOM_ROOM = Math.round((WIDTHOFITEM * (ZOOM - 1)) / 2);

const { LIFESTYLE } = ProductImageGroupsType;

/** The piece in the colour that was bought. In any other it would not be the shopper's. */
function getPhotoUrl(item: NormalizedProduct): string | undefined {
  const image = item.c_colorname ? findOwnColorImage(item, LIFESTYLE) : item.imageGroups?.[LIFESTYLE]?.[0];
  // Without an address the result is undefined, and the item shows the default image.
  return image?.uri ? image.uri + imgQueryParams.wardrobe : undefined;
}

interface Props {
  item: NormalizedProduct;
  isSelectedItem: boolean;
  thereIsASelectedItem: boolean;
  /** 1 while no piece is chosen, and 0 while one is. */
  browsing: Animated.Value;
  selectItem: (id: string) => void;
}

/**
 * The memo helps only while the parent passes the same selectItem from one render to the next.
 */
export const ClothingCarouselItem = memo(function ClothingCarouselItem({ item, browsing, ...props }: Props) {
  // The chosen piece has both flags set and stays. The others have only the first, and also stop
  // taking presses.
  const isHidden = props.thereIsASelectedItem && !props.isSelectedItem;
  const opacity = useEasedValue(isHidden ? 0 : 1, { duration: TRANSITION_MS });
  // This enlarges the photo of every item, but the others are hidden by then.
  const scale = browsing.interpolate({ inputRange: [0, 1], outputRange: [ZOOM, 1] });

  return (
    <Pressable
      role="button"
      aria-label={item.title}
      aria-hidden={isHidden}
      disabled={isHidden}
      onPress={() => props.selectItem(item.id)}
      style={[styles.item, isHidden && styles.hidden]}
    >
      <Animated.View style={{ opacity, transform: [{ scale }] }}>
        <Image source={getPhotoUrl(item) ?? assetsImages.wardrobeDefaultImage} style={styles.photo} />
      </Animated.View>
      <Animated.View style={[styles.words, riseStyle(browsing, TRANSITION_DISTANCE)]}>
        <Text numberOfLines={1} style={lettering.name}>
          {item.title}
        </Text>
        <Text style={lettering.label}>{string(keys.wardrobe.styleNow)}</Text>
      </Animated.View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  item: { width: WIDTHOFITEM, paddingHorizontal: 6 },
  hidden: { opacity: 0 },
  photo: { height: WIDTHOFITEM },
  words: { gap: 10, marginTop: 16 },
});
