/*
 * Lays one row of product pictures side by side and covers them with a gradient that ends in the
 * page's background colour. The pictures are plain images without press handlers.
 */
import { StyleSheet, View } from 'react-native';
import { getProductCardImage } from '@/commerce/products/cardImages';
import type { NormalizedProduct } from '@/commerce/records/product';
import { GRID_NUMBER_OF_COLUMNS } from '@/commerce/requests/paging';
import { styles as tileStyles } from '@/features/tiles/ProductTile/productTileStyles';
import { palette } from '@/foundation/theme/palette';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { Image } from '@/platform/image/Image';
import { getProductKey } from '@/screens/ProductIndex/grid/pages';

/**
 * The first colour lets the pictures show through. The second is reached at 0.78 of the gradient's
 * length, so the last 22% is solid background.
 */
const FADE = ['rgba(255, 255, 255, 0.63)', palette.systemBackgroundPrimary] as const;

/** The pictures of the next row of products, fading into the page. */
export function Teaser({ products }: { products: NormalizedProduct[] }) {
  // The gradient comes last because later siblings are drawn on top.
  return (
    <View style={styles.row}>
      {products.slice(0, GRID_NUMBER_OF_COLUMNS).map((product) => (
        <Image
          key={getProductKey(product)}
          source={getProductCardImage(product).uri}
          contentFit="cover"
          style={tileStyles.productItemImage}
        />
      ))}
      <LinearGradient colors={FADE} locations={[0, 0.78]} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 240, flexDirection: 'row', justifyContent: 'space-between', overflow: 'hidden' },
});
