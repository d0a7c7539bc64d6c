import { Decimal } from 'decimal.js';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { readPrices } from '@/foundation/money/readPrices';
import type { Currency } from '@/foundation/money/types';
import { formatMoney } from './formatMoney';

interface Amounts {
  price?: Currency | null;
  /** Shown, struck through, only when it is above the price. */
  originalPrice?: Currency | null;
}

export interface PriceProps extends Amounts {
  originalPriceFirst?: boolean;
  priceStyle?: StyleProp<TextStyle>;
  salePriceStyle?: StyleProp<TextStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
}

function getTexts({ price, originalPrice }: Amounts) {
  const priceText = formatMoney(price);
  const isReduced =
    price && Decimal.isDecimal(originalPrice?.value) && originalPrice.value.greaterThan(price.value);
  return { priceText, listText: isReduced ? formatMoney(originalPrice) : undefined };
}

/** For a caller's line that ends with a `Price`: on a phone only the outermost text can say more than it shows. */
export function readPriceAs(amounts: Amounts, before = '') {
  const { priceText, listText } = getTexts(amounts);
  return listText && priceText ? readPrices(listText, priceText, before) : undefined;
}

/** One run of text without a style of its own, so that it can flow inside a caller's line. */
export const Price = memo(function Price({ originalPriceFirst, ...props }: PriceProps) {
  const { priceText, listText } = getTexts(props);
  if (!priceText) return null;

  const current = <Text style={[props.priceStyle, !!listText && props.salePriceStyle]}>{priceText}</Text>;
  if (!listText) return current;

  const list = <Text style={[styles.struck, props.originalPriceStyle]}>{listText}</Text>;
  const [first, second] = originalPriceFirst ? [list, current] : [current, list];
  return (
    <Text {...readPrices(listText, priceText)}>
      {first} {second}
    </Text>
  );
});

const styles = StyleSheet.create({
  struck: { textDecorationLine: 'line-through' },
});
