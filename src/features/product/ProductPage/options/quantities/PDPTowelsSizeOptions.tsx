import { Text, View } from 'react-native';
import { findOption } from '@/commerce/products/options';
import { getOptionSelectionError } from '@/commerce/products/selectionErrors';
import { getAllVariantsByOneOption, getMultiSelectedVariantsQuantity } from '@/commerce/products/variants';
import type { ProductOptionValue } from '@/commerce/records/product';
import { type MultiSelectedVariant, OptionIDs } from '@/commerce/records/selection';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { applyQuantity } from './applyQuantity';
import { PDPSizeSwatchesQuantityStepper } from './PDPSizeSwatchesQuantityStepper';
import { SizeRowsTitle, Unavailable, Waitlist } from './sizeRowParts';
import { sizeRowStyles as styles } from './sizeRowStyles';
import type { SizeOptionsProps } from './types';

const { primarysize } = OptionIDs;

/** A row with a quantity for each size of the chosen colour. */
export function PDPTowelsSizeOptions(props: SizeOptionsProps) {
  const { product, selectedOptions, multiSelectedVariants = [], optionSelectionError } = props;
  const sizes = findOption(product.options, primarysize)?.values ?? [];
  if (sizes.length === 0) return null;

  const handleChangeQuantityStepper = (changed: MultiSelectedVariant) => {
    const chosen = applyQuantity(props, changed);
    // No single size is chosen, so the total stands in for it, and any quantity completes the selection.
    const total = getMultiSelectedVariantsQuantity(chosen);
    const selection = { ...selectedOptions, [primarysize]: total > 0 ? String(total) : '' };
    props.setSelectedOptions(selection);
    props.setOptionSelectionError(getOptionSelectionError(selection, chosen, true));
  };

  const renderControl = (size: ProductOptionValue, variant?: MultiSelectedVariant) => {
    if (!variant && !size.available) return <Unavailable />;
    if (!variant?.available) return <Waitlist />;
    return (
      <PDPSizeSwatchesQuantityStepper
        productVariant={variant}
        handleChangeQuantityStepper={handleChangeQuantityStepper}
      />
    );
  };

  return (
    <>
      <SizeRowsTitle {...props} error={optionSelectionError?.[primarysize]} />
      <View style={styles.rows}>
        {sizes.map((size) => {
          const [variant] = getAllVariantsByOneOption(multiSelectedVariants, primarysize, size.value);
          return (
            <View key={size.value} role="group" aria-label={size.value} style={styles.row}>
              <View style={styles.left}>
                <Text style={styles.name}>{size.value}</Text>
                {variant?.price && <Text style={styles.detail}>{getStringPrice(variant.price)}</Text>}
              </View>
              <View style={styles.right}>{renderControl(size, variant)}</View>
            </View>
          );
        })}
      </View>
    </>
  );
}
