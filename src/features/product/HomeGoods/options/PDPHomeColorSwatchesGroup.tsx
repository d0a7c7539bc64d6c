/*
 * Splits the values of one option by the price type of their variants and draws up to two rows of
 * swatches, with the sale price between them. Both rows share the selected colour and the press
 * handler, so they act as a single choice.
 */
import { StyleSheet, Text } from 'react-native';
import type { ProductOption, ProductOptionValue, ProductVariant } from '@/commerce/records/product';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import type { OnPressSwatch } from '@/features/product/ProductPage/options/swatches/types';
import { palette } from '@/foundation/theme/palette';
import { formatMoney } from '@/qvcomponents/formatMoney';
import { splitVariantsByPriceType } from './optionRules';
import { PDPHomeColorSwatchesRow } from './PDPHomeColorSwatchesRow';

interface Props {
  swatchesData: ProductOption;
  productVariants: ProductVariant[];
  selectedColor?: string;
  onPressSwatch: OnPressSwatch;
}

/** The swatches at the regular price and, under their price, those on sale. */
export function PDPHomeColorSwatchesGroup({ swatchesData, productVariants, ...choice }: Props) {
  const { regular, sale, salePrice } = splitVariantsByPriceType(swatchesData, productVariants);
  // An empty list gives false, which React draws as nothing, so no blank row is left behind.
  const row = (data: ProductOptionValue[]) =>
    data.length > 0 && <PDPHomeColorSwatchesRow {...choice} data={data} swatchesGroupId={swatchesData.id} />;

  // The price serves as a divider and needs regular swatches above it. With flax at the regular
  // price and ink on sale at 80, the order is flax, the price of 80, ink; with sale swatches
  // alone, no price is drawn here.
  return (
    <>
      {row(regular)}
      {regular.length > 0 && salePrice && (
        <Text style={[homeStyles.body, styles.salePrice]}>{formatMoney(salePrice)}</Text>
      )}
      {row(sale)}
    </>
  );
}

const styles = StyleSheet.create({
  salePrice: { textAlign: 'center', color: palette.textTertiary },
});
