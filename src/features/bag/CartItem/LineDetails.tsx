/*
 * Lists the texts that getCartItemDetails gives for a bag line, one to a row, and ends with the
 * product number, which can have a low stock notice beside it. Each text serves as its own React
 * key, so the texts of one line have to differ.
 */
import { StyleSheet, Text } from 'react-native';
import { getCartItemDetails } from '@/commerce/cart/lineDetails';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LowStock } from './LowStock';
import type { PickUpNotes } from './usePickUpNotes';

interface LineDetailsProps extends Pick<PickUpNotes, 'isLowInStore'> {
  item: CartItem;
  itemDetails?: NormalizedProduct;
  showsStock?: boolean;
}

/** A line's colour, size and product number. */
export function LineDetails({ showsStock, ...props }: LineDetailsProps) {
  // With showsStock taken out, props holds just what LowStock accepts and can be spread into it
  // whole.
  const { item, itemDetails } = props;
  return (
    <>
      {getCartItemDetails(item, itemDetails).map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      <Text style={styles.text}>
        {`#${item.productId} `}
        {showsStock && <LowStock {...props} style={styles.lowStock} />}
      </Text>
    </>
  );
}

/**
 * The notice is nested in the product number's text and inherits its size and line height, so
 * lowStock sets just font and colour.
 */
const styles = StyleSheet.create({
  text: fontStyle('small', { fontSize: textSize.label, lineHeight: 18, color: palette.textSecondary }),
  lowStock: { fontFamily: fontTextMedium, color: palette.textTertiary },
});
