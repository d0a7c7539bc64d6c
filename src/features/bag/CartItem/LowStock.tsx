/*
 * Draws the low stock notice of a bag line, or nothing.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { isLowStock } from './lineRules';
import { useLineStock } from './useLineStock';
import type { PickUpNotes } from './usePickUpNotes';

interface LowStockProps extends Pick<PickUpNotes, 'isLowInStore'> {
  item: CartItem;
  itemDetails?: NormalizedProduct;
  style: StyleProp<TextStyle>;
}

export function LowStock({ item, itemDetails, isLowInStore, style }: LowStockProps) {
  // useLineStock has a product just for a delivered line that the basket reports as short. Any
  // other line falls back on the details handed in.
  const product = useLineStock(item) ?? itemDetails;
  // Either source is enough: the flag read for the store, or the product's own level.
  return isLowInStore || isLowStock(item, product) ? (
    <Text style={style}>{string(keys.cart.lowStock)}</Text>
  ) : null;
}
