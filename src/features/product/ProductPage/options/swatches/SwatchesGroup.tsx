/*
 * Draws the selector of one option: colours as rows of swatches, other options and colours without
 * pictures through `PDPSizeSwatches`. `ColorGroup` splits its colours by price type and can put
 * the sale prices between two rows. The chosen value comes in and presses go out through props, so
 * nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct, ProductOption, ProductOptionValue } from '@/commerce/records/product';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import { ProductPrices } from '@/features/product/ProductPage/content/ProductPrices';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isColorOption } from './optionKinds';
import { PDPColorSwatches } from './PDPColorSwatches';
import { PDPSizeSwatches } from './PDPSizeSwatches';
import { splitVariantsByPriceType } from './splitVariantsByPriceType';
import type { OnPressSwatch } from './types';

interface Props {
  swatchesData: ProductOption;
  selectedSwatch?: string;
  onPressSwatch: OnPressSwatch;
  product: NormalizedProduct;
  showSizeChart?: boolean;
  sizeChartCid?: string;
  closeSwatchModal?: () => void;
  sizeError?: boolean;
}

function ColorGroup({ swatchesData, selectedSwatch, onPressSwatch, product }: Props) {
  const { id, name, values } = swatchesData;
  const { regular, sale, salePrice } = splitVariantsByPriceType(swatchesData, product.variants);
  const renderRow = (data: ProductOptionValue[]) => (
    <PDPColorSwatches
      data={data}
      selectedColor={selectedSwatch}
      swatchesGroupId={id}
      onPressSwatch={onPressSwatch}
    />
  );

  // With Navy regular and Red on sale, this gives Navy, the sale prices, then Red. With only sale
  // colours there is one row and no prices. With none on sale the row takes all `values`, even
  // colours that no variant has.
  return (
    <>
      {name === 'Color' && <SwatchTitle title={`${name}:`} subtitle={selectedSwatch} />}
      {sale.length > 0 && regular.length > 0 && (
        <>
          {renderRow(regular)}
          <ProductPrices
            productData={salePrice}
            containerStyles={styles.sale}
            priceStyles={styles.salePrice}
          />
        </>
      )}
      {renderRow(sale.length > 0 ? sale : values)}
    </>
  );
}

/** The selector of one option. Where the shop has no pictures of its colours, they go by their names. */
export function SwatchesGroup(props: Props) {
  // `shared` carries the rest to `PDPSizeSwatches`, which takes the two named here under other
  // names.
  const { swatchesData, selectedSwatch, ...shared } = props;
  const { id, name, values } = swatchesData;
  // Only an empty list counts. When the product has no image groups at all, the length is
  // undefined and colours are still drawn as swatches.
  const hasNoPictures = props.product.imageGroups?.swatch?.length === 0;

  return (
    <View style={styles.group}>
      {isColorOption(id) && !hasNoPictures ? (
        <ColorGroup {...props} />
      ) : (
        <PDPSizeSwatches
          {...shared}
          title={name && `${name}:`}
          data={values}
          selectedSize={selectedSwatch}
          swatchesGroupId={id}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: 20 },
  sale: { justifyContent: 'flex-start', marginTop: 20, marginBottom: 6, marginHorizontal: 20 },
  salePrice: { fontSize: textSize.small, lineHeight: 14, color: palette.textTertiary },
});
