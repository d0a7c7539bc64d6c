/*
 * Lists the text, product number, unit price and total of a bag line, one below another. Each is
 * skipped when it has no value, so the component also works with part of a line.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { formatMoney } from '@/qvcomponents/formatMoney';
import { tr, trKeys } from '@/qvcomponents/translations';
import type { CartLine } from './cartLine';

interface CartItemDetailsProps
  extends Partial<Pick<CartLine, 'itemText' | 'productId' | 'price' | 'totalPrice'>> {
  style?: StyleProp<ViewStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
}

export const CartItemDetails = memo(function CartItemDetails(props: CartItemDetailsProps) {
  const { unitPrice, totalPrice } = trKeys.keldane.cart.item;
  // Tests the text and not the prefix, so no label stands alone; a product '12' gives '#12'. The
  // last line passes null for its gap, because undefined would bring the default back.
  const line = (prefix: string, text: string | undefined, gap: StyleProp<TextStyle> = styles.gap) =>
    text ? <Text style={[gap, props.detailTextStyle]}>{prefix + text}</Text> : null;

  return (
    <View style={props.style}>
      {line('', props.itemText)}
      {line('#', props.productId)}
      {line(`${tr.string(unitPrice)}:`, formatMoney(props.price))}
      {line(`${tr.string(totalPrice)}:`, formatMoney(props.totalPrice), null)}
    </View>
  );
});

const styles = StyleSheet.create({ gap: { marginBottom: 5 } });
