import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import type { CartItem } from '@/commerce/records/cart';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { describeStock, readStock } from './stock';

/**
 * Says that less is left than the line asks for, which an order would be refused for. The basket names the product
 * alone, of which another line can be the one that is short.
 */
export function LineShortage({ item }: { item: CartItem }) {
  const isReported = useAppSelector((state) => outOfStockIds(getCart(state)?.flash).includes(item.productId));
  const { data: stock } = useQuery({
    queryKey: ['lineStock', item.productId, item.c_fromStoreId, item.quantity],
    queryFn: () => readStock(item),
    enabled: isReported,
  });

  if (!isReported || stock === undefined || stock >= item.quantity) return null;
  return <AlertText style={styles.text}>{describeStock(stock)}</AlertText>;
}

const styles = StyleSheet.create({
  text: fontStyle('small', {
    marginTop: 6,
    fontSize: textSize.label,
    lineHeight: 18,
    color: palette.textError,
  }),
});
