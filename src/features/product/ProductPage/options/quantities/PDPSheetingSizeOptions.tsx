import { View } from 'react-native';
import { findOption } from '@/commerce/products/options';
import { getAllVariantsByOneOption } from '@/commerce/products/variants';
import { OptionIDs } from '@/commerce/records/selection';
import type { PDPSwatchesGroupsProps } from '@/features/product/ProductPage/options/swatches/types';
import { SheetingRow } from './SheetingRow';
import { getAvailablePrimarySizeOptions } from './sheeting';
import { SizeRowsTitle } from './sizeRowParts';
import { sizeRowStyles } from './sizeRowStyles';

const { colorname, primarysize, secondarysize } = OptionIDs;

/**
 * A row for each piece (the secondary size), in which the shopper picks a primary size and a quantity.
 * The picked sizes are read from the page's list, so the rows on the page and in its sheet always agree.
 */
export function PDPSheetingSizeOptions(props: PDPSwatchesGroupsProps) {
  const { selectedProduct: product, selectedOptions, optionSelectionError: errors } = props;
  const pieces = findOption(product.options, secondarysize)?.values ?? [];
  if (pieces.length === 0 || !findOption(product.options, primarysize)?.values.length) return null;

  return (
    <>
      <SizeRowsTitle {...props} error={errors?.[secondarysize] || errors?.[primarysize]} />
      <View style={sizeRowStyles.rows}>
        {pieces.map(({ value: piece }) => (
          <SheetingRow
            key={piece}
            piece={piece}
            offers={getAvailablePrimarySizeOptions(product, selectedOptions?.[colorname] ?? '', piece)}
            variant={getAllVariantsByOneOption(props.multiSelectedVariants, secondarysize, piece)[0]}
            setQuantities={props.setQuantities}
          />
        ))}
      </View>
    </>
  );
}
