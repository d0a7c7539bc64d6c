/*
 * Shows one product of a look as a row, with its picture on the left and its details and bag
 * button on the right. The row only reports presses together with its product; the caller decides
 * what opening or buying means.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getLifestyleImageURI } from '@/commerce/products/getLifestyleImageURI';
import type { NormalizedProduct } from '@/commerce/records/product';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { TileAddToBagButton } from './TileAddToBagButton';
import { TileBrand, TilePrice, TileTitle } from './tileParts';

const IMAGE_PRESET = '?$qm_1x1_ctl$';

interface Props {
  product: NormalizedProduct;
  onPress: (product: NormalizedProduct) => void;
  onPressAddToBag: (product: NormalizedProduct) => void;
}

export function LookProductRow({ product, onPress, onPressAddToBag }: Props) {
  // A product without a usable picture address gets the bundled placeholder, so the row keeps its
  // 110-point square either way.
  const uri = getLifestyleImageURI(product, IMAGE_PRESET);
  // Shared by the row and the details inside it. The innermost Pressable takes the touch, so a
  // press on the details calls this once, not twice.
  const open = () => onPress(product);
  return (
    // A finger can press anywhere on the row; screen readers find its two buttons side by side.
    <Pressable accessible={false} tabIndex={-1} onPress={open} style={styles.row}>
      <Image source={uri ? { uri } : assetsImages.imagePlaceholder} style={styles.image} />
      <View style={styles.column}>
        <Pressable role="button" onPress={open} style={styles.details}>
          <TileBrand product={product} />
          <TileTitle product={product} />
          <TilePrice product={product} />
        </Pressable>
        <TileAddToBagButton
          icon={assetsImages.iconBag}
          accessibilityHint={product.title}
          style={styles.button}
          handleOnPress={() => onPressAddToBag(product)}
        />
      </View>
    </Pressable>
  );
}

/**
 * The column takes the width left beside the picture and spreads its content, which keeps the bag
 * button at the bottom when the details are short.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  image: { width: 110, height: 110, backgroundColor: palette.imageBackground },
  column: { flex: 1, justifyContent: 'space-between', gap: 10 },
  details: { gap: 4 },
  button: { maxWidth: 155 },
});
