/*
 * Stacks the shared tile parts into one carousel tile, with options that decide which of them
 * appear and where the title goes. Presses on the image and on a title under the brand both report
 * the product through onPress, while the button at the bottom reports it through onPressAddToBag.
 * The tile holds no state of its own.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { TileAddToBagButton } from './TileAddToBagButton';
import { TILE_WIDTH, TileBrand, TileImageButton, TileNotes, TilePrice, TileTitle } from './tileParts';

export interface TileOptions {
  /**
   * With 'under_image' the title comes before the price and is plain text. With 'under_brand' it
   * follows the brand and can be pressed like the image.
   */
  titleInfoLocation?: 'under_image' | 'under_brand';
  showBrandInfo?: boolean;
  /** The number of colours, and whether the product can be monogrammed. */
  showAdditionalInfo?: boolean;
  showAddToBagButton?: boolean;
  /** Shows the add-to-bag button on the tiles that have a price. */
  similarItemCarousel?: boolean;
  /** Names each tile's buttons. */
  accessibilityLabel?: string;
  /**
   * Applied after the tile's own style, so a caller can replace the default width of 250, for
   * example with 155.
   */
  tileStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

interface Props extends TileOptions {
  product: NormalizedProduct;
  onPress: (product: NormalizedProduct) => void;
  /**
   * The tile hands the promise on to its button, as the return value of handleOnPress.
   */
  onPressAddToBag: (product: NormalizedProduct) => Promise<void>;
}

/**
 * A missing title also drops its pressable wrapper under the brand, which would otherwise remain
 * as an empty button for screen readers.
 */
export function QMProductTile({
  product,
  onPress,
  onPressAddToBag,
  titleInfoLocation = 'under_brand',
  showBrandInfo = true,
  showAdditionalInfo = true,
  accessibilityLabel = string(keys.accessibilityLabels.carouselProductCard),
  ...props
}: Props) {
  // showAddToBagButton shows the button whatever the price. With similarItemCarousel alone, a
  // product without a price gets none.
  const hasButton = props.showAddToBagButton || (props.similarItemCarousel && !!product.price);
  return (
    <View style={[styles.tile, props.tileStyle]}>
      <TileImageButton
        product={product}
        label={accessibilityLabel}
        onPress={onPress}
        style={props.imageStyle}
      />
      {titleInfoLocation === 'under_image' && <TileTitle product={product} />}
      <TilePrice product={product} />
      {showBrandInfo && <TileBrand product={product} />}
      {titleInfoLocation === 'under_brand' && !!product.title && (
        <Pressable role="button" aria-label={accessibilityLabel} onPress={() => onPress(product)}>
          <TileTitle product={product} />
        </Pressable>
      )}
      {showAdditionalInfo && <TileNotes product={product} />}
      {hasButton && (
        <View style={styles.footer}>
          <TileAddToBagButton
            accessibilityHint={product.title}
            style={props.buttonStyle}
            handleOnPress={() => onPressAddToBag(product)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The tile grows to fill the height it is given, and the automatic top margin of the footer takes
 * up what is left, so the button ends at the bottom.
 */
const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, flexGrow: 1, gap: 4 },
  // Keeps the buttons in line, whatever the length of the titles.
  footer: { marginTop: 'auto', paddingTop: 8 },
});
