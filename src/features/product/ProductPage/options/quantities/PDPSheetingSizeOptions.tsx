import { View } from 'react-native';
import { findOption } from '@/commerce/products/options';
import { getAllVariantsByOneOption } from '@/commerce/products/variants';
import type { ProductVariant } from '@/commerce/records/product';
import { type MultiSelectedVariant, OptionIDs } from '@/commerce/records/selection';
import { applyQuantity } from './applyQuantity';
import { SheetingRow } from './SheetingRow';
import { getAvailablePrimarySizeOptions, getSheetingSizeErrors } from './sheeting';
import { SizeRowsTitle } from './sizeRowParts';
import { sizeRowStyles } from './sizeRowStyles';
import type { SizeOptionsProps } from './types';

const { colorname, primarysize, secondarysize } = OptionIDs;

/**
 * A row for each piece (the secondary size), in which the shopper picks a primary size and a quantity.
 * The picked sizes are read from the page's list, so the rows on the page and in its sheet always agree.
 */
export function PDPSheetingSizeOptions(props: SizeOptionsProps) {
  const {
    product,
    selectedOptions,
    multiSelectedVariants: chosen = [],
    optionSelectionError: errors,
  } = props;
  const pieces = findOption(product.options, secondarysize)?.values ?? [];
  if (pieces.length === 0 || !findOption(product.options, primarysize)?.values.length) return null;

  const handleOptionSelectionError = (list: MultiSelectedVariant[]) =>
    props.setOptionSelectionError({ ...errors, ...getSheetingSizeErrors(list) });

  const handleChangePrimarySizeOption = (previous?: ProductVariant, next?: ProductVariant) => {
    if (next?.id === previous?.id) return;
    const others = chosen.filter(({ id }) => id !== previous?.id);
    const list = next ? [...others, next] : others;
    props.setMultiSelectedVariants(list);
    handleOptionSelectionError(list);
  };

  return (
    <>
      <SizeRowsTitle {...props} error={errors?.[secondarysize] || errors?.[primarysize]} />
      <View style={sizeRowStyles.rows}>
        {pieces.map(({ value: piece }) => {
          const [variant] = getAllVariantsByOneOption(chosen, secondarysize, piece);
          return (
            <SheetingRow
              key={piece}
              piece={piece}
              offers={getAvailablePrimarySizeOptions(product, selectedOptions?.[colorname] ?? '', piece)}
              variant={variant}
              onChangeVariant={(next) => handleChangePrimarySizeOption(variant, next)}
              onChangeQuantity={(changed) => handleOptionSelectionError(applyQuantity(props, changed))}
            />
          );
        })}
      </View>
    </>
  );
}
