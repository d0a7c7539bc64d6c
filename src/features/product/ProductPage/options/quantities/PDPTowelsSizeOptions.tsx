/*
 * Lists the primary sizes of a product as rows with a name, a price when there is one, and a
 * single control. The rows come from the product's options, while price and quantity come from the
 * chosen variant that matches the size. Availability decides between an unavailable notice, a
 * waitlist button and the stepper, which reports through `setQuantities`.
 */
import { Text, View } from 'react-native';
import { findOption } from '@/commerce/products/options';
import { getAllVariantsByOneOption } from '@/commerce/products/variants';
import type { ProductOptionValue } from '@/commerce/records/product';
import { type MultiSelectedVariant, OptionIDs } from '@/commerce/records/selection';
import type { PDPSwatchesGroupsProps } from '@/features/product/ProductPage/options/swatches/types';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { PDPSizeSwatchesQuantityStepper } from './PDPSizeSwatchesQuantityStepper';
import { SizeRowsTitle, Unavailable, Waitlist } from './sizeRowParts';
import { sizeRowStyles as styles } from './sizeRowStyles';

const { primarysize } = OptionIDs;

/** A row with a quantity for each size of the chosen colour. */
export function PDPTowelsSizeOptions(props: PDPSwatchesGroupsProps) {
  const { selectedProduct: product, multiSelectedVariants, optionSelectionError } = props;
  const sizes = findOption(product.options, primarysize)?.values ?? [];
  if (sizes.length === 0) return null;

  const renderControl = (size: ProductOptionValue, variant?: MultiSelectedVariant) => {
    // Must come before the next check, which a missing variant would also meet. A size that is
    // available but has no variant yet goes on to the waitlist.
    if (!variant && !size.available) return <Unavailable />;
    // Catches a missing variant as well as a sold-out one, so the stepper below gets a defined
    // `variant`.
    if (!variant?.available) return <Waitlist accessibilityHint={size.value} />;
    return (
      <PDPSizeSwatchesQuantityStepper
        accessibilityHint={size.value}
        productVariant={variant}
        setQuantities={props.setQuantities}
      />
    );
  };

  return (
    <>
      <SizeRowsTitle {...props} error={optionSelectionError?.[primarysize]} />
      <View style={styles.rows}>
        {sizes.map((size) => {
          // Without a match `variant` is undefined; the row still shows, only without a price.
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
