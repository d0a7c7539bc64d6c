import { StyleSheet } from 'react-native';
import { stockOf } from '@/commerce/products/stockOf';
import type { CartItem } from '@/commerce/records/cart';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { describeStock } from '@/state/cart/shortage';
import { useLineStock } from './useLineStock';

/**
 * Says that less is left than the line asks for, which an order would be refused for. The basket names the product
 * alone, of which another line can be the one that is short.
 */
export function LineShortage({ item }: { item: CartItem }) {
  const { c_fromStoreId: storeId, quantity } = item;
  const product = useLineStock(item);

  if (!product || (stockOf(product, storeId) ?? quantity) >= quantity) return null;
  return <AlertText style={styles.text}>{describeStock(product, storeId)}</AlertText>;
}

const styles = StyleSheet.create({
  text: fontStyle('small', {
    marginTop: 6,
    fontSize: textSize.label,
    lineHeight: 18,
    color: palette.textError,
  }),
});
