import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductIndexGridItemComponent } from '@/features/tiles/ProductTile/ProductIndexGridItemComponent';
import { styles as tileStyles } from '@/features/tiles/ProductTile/productTileStyles';
import type { OpenProductDetailsPage } from '@/features/tiles/ProductTile/types';

interface ProductRowProps {
  left: NormalizedProduct;
  right?: NormalizedProduct;
  /** The left tile may show that it can be swiped. */
  canPeek: boolean;
  openProductDetailsPage: OpenProductDetailsPage;
}

// The tiles have no keys, so that a row which the list reuses keeps its views.
export function ProductRow({ left, right, canPeek, openProductDetailsPage }: ProductRowProps) {
  const shared = { gridItemDimensions: tileStyles.productItemImage, openProductDetailsPage };
  return (
    <View style={styles.row}>
      <ProductIndexGridItemComponent {...shared} item={left} plpItemsCanPeek={canPeek} />
      {right ? <ProductIndexGridItemComponent {...shared} item={right} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
