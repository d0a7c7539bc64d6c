import { shallowEqual } from 'react-redux';
import { isSameLine } from '@/commerce/cart/isSameLine';
import type { CartItem } from '@/commerce/records/cart';

interface LineProps {
  item: CartItem;
}

/**
 * For the `memo` of what draws a line. A discount on the whole order is shared out anew among all lines with every change of
 * one, and none of them shows its share.
 */
export function isDrawnAlike<Props extends LineProps>(before: Props, after: Props): boolean {
  const { item } = before;
  return (
    shallowEqual(before, { ...after, item }) &&
    (item === after.item || isSameLine({ ...after.item, brazePrice: item.brazePrice }, item))
  );
}
