/*
 * The building blocks of a product tile, shared by the shelf and the carousel with add-to-bag
 * buttons, together with the measures both lay out by. Each part takes the whole product and reads
 * only the fields it needs; the image button alone handles presses. Apart from the image and the
 * price, which have a substitute, a part draws nothing when its field is missing, so callers need
 * no checks of their own.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getLifestyleImageURI } from '@/commerce/products/getLifestyleImageURI';
import { findOption } from '@/commerce/products/options';
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductItemPrices } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { imgQueryParams, qmDfRvSqLifImageQueryRatio } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { useTextGrowth } from '@/platform/text/useTextGrowth';

/**
 * The width a tile takes up in the row. It exceeds the tile itself by 10, the gap to the next one.
 */
export const TILE_SLOT_WIDTH = 260;
export const TILE_WIDTH = 250;
/**
 * Follows from the width, so the image keeps its proportions. ProductShelf places its page line at
 * this height, and moves along when it changes.
 */
export const TILE_IMAGE_HEIGHT = TILE_WIDTH * qmDfRvSqLifImageQueryRatio;

interface Props {
  product: NormalizedProduct;
}

interface ImageButtonProps extends Props {
  /**
   * What a screen reader calls the button; the product's title serves as the hint.
   */
  label: string;
  onPress: (product: NormalizedProduct) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes after the default one and may override its margin; the pressed style
 * comes last, so the dimming shows whatever the caller sets.
 */
export function TileImageButton({ product, label, onPress, style }: ImageButtonProps) {
  // Without an image address the placeholder is shown, at the same size.
  const uri = getLifestyleImageURI(product, imgQueryParams.lifestyle);
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={product.title}
      onPress={() => onPress(product)}
      style={({ pressed }) => [styles.imageButton, style, pressed && styles.pressed]}
    >
      <Image
        source={uri ? { uri } : assetsImages.imagePlaceholder2}
        contentFit="cover"
        style={styles.image}
      />
    </Pressable>
  );
}

/**
 * A product without a price counts as unavailable, and gets a note in place of the prices.
 */
export function TilePrice({ product: { price, priceType, originalPrice, originalPriceMax } }: Props) {
  if (!price) return <Text style={styles.note}>{string(keys.pdp.currentlyUnavailable)}</Text>;
  return (
    <View>
      <ProductItemPrices
        price={price}
        maxPrice={price}
        priceType={priceType}
        originalPrice={originalPrice}
        originalPriceMax={originalPriceMax}
      />
    </View>
  );
}

/**
 * The growth is rounded up to whole lines, as numberOfLines needs: a growth of 0 gives 2 lines,
 * and 0.3 already gives 3. The hook runs before the check for a title, so that it is called on
 * each render.
 */
export function TileTitle({ product: { title } }: Props) {
  // Larger text cuts off no more of a name.
  const lines = 2 + Math.ceil(useTextGrowth(2));
  if (!title) return null;
  return (
    <Text numberOfLines={lines} style={styles.title}>
      {title}
    </Text>
  );
}

/**
 * The ternary yields null for an empty brand. With && the empty string itself would be rendered,
 * outside of a Text.
 */
export function TileBrand({ product: { brand } }: Props) {
  return brand ? <BrandText style={styles.brand}>{brand}</BrandText> : null;
}

/** The number of colours, and whether the product can be monogrammed. */
export function TileNotes({ product }: Props) {
  // A product without the colour option counts 0. A single colour is no choice either, so the note
  // starts at 2, as in 'Available in 2 colors'.
  const count = findOption(product.options, OptionIDs.colorname)?.values.length ?? 0;
  return (
    <>
      {count > 1 && (
        <Text style={styles.note}>{string(keys.productCarousel.availableColors, { count })}</Text>
      )}
      {!!product.c_monogramEnabled && (
        <Text style={styles.note}>{string(keys.productCarousel.monogrammable)}</Text>
      )}
    </>
  );
}

/**
 * The button has a fixed height and its image fills it, so the tiles keep their layout while
 * images load. The background shows until then.
 */
const styles = StyleSheet.create({
  imageButton: { height: TILE_IMAGE_HEIGHT, marginBottom: 6, backgroundColor: palette.imageBackground },
  pressed: { opacity: 0.7 },
  image: { flex: 1 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.lead,
    lineHeight: 20,
    color: palette.textPrimary,
  },
  brand: { fontSize: textSize.fine, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase' },
  note: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 16, color: palette.textSecondary },
});
