/*
 * Draws one row of a total, with its name and its right-aligned value in two cells of equal width.
 * Either side may be a text or a ready element, and a value may also be an amount of money.
 */
import { isValidElement, memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Currency } from '@/foundation/money/types';
import { formatMoney } from '@/qvcomponents/formatMoney';

export interface TotalProps {
  keyName: string | ReactElement;
  value?: string | Currency | ReactElement;
  style?: StyleProp<ViewStyle>;
  keyStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

function Cell({ content, style }: { content: TotalProps['value']; style: StyleProp<TextStyle> }) {
  // An element is an object just as an amount is, so it's tested first. Whatever is neither
  // element nor string, an omitted value included, goes to formatMoney.
  return (
    <View style={styles.cell}>
      {isValidElement(content) ? (
        content
      ) : (
        <Text style={style}>{typeof content === 'string' ? content : formatMoney(content)}</Text>
      )}
    </View>
  );
}

export const Total = memo(function Total({ keyName, value, style, keyStyle, valueStyle }: TotalProps) {
  return (
    <View style={[styles.row, style]}>
      <Cell content={keyName} style={keyStyle} />
      <Cell content={value} style={[styles.value, valueStyle]} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
  value: { textAlign: 'right' },
});
