import Decimal from 'decimal.js';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import type { Currency } from '@/foundation/money/types';
import { formatMoney } from './formatMoney';

export interface PriceProps {
  price?: Currency | null;
  /** Shown, struck through, only when it is above the price. */
  originalPrice?: Currency | null;
  originalPriceFirst?: boolean;
  priceStyle?: StyleProp<TextStyle>;
  salePriceStyle?: StyleProp<TextStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
}

/** One run of text without a style of its own, so that it can flow inside a caller's line. */
export const Price = memo(function Price({ price, originalPrice, originalPriceFirst, ...props }: PriceProps) {
  const priceText = formatMoney(price);
  if (!price || !priceText) return null;

  const isReduced = Decimal.isDecimal(originalPrice?.value) && originalPrice.value.greaterThan(price.value);
  const listText = isReduced && formatMoney(originalPrice);
  const current = <Text style={[props.priceStyle, !!listText && props.salePriceStyle]}>{priceText}</Text>;
  if (!listText) return current;

  const list = <Text style={[styles.struck, props.originalPriceStyle]}>{listText}</Text>;
  const [first, second] = originalPriceFirst ? [list, current] : [current, list];
  return (
    <Text>
      {first} {second}
    </Text>
  );
});

const styles = StyleSheet.create({
  struck: { textDecorationLine: 'line-through' },
});
