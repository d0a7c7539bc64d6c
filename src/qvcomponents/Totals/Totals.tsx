/*
 * Stacks one Total row for each entry, in the order given.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Total, type TotalProps } from './Total';

/**
 * String names serve as React keys, so they need to be unique within the list.
 */
const rowKey = ({ keyName }: TotalProps, position: number) =>
  typeof keyName === 'string' ? keyName : position;

export function Totals({ totals, style }: { totals: TotalProps[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      {totals.map((total, position) => (
        <Total key={rowKey(total, position)} {...total} />
      ))}
    </View>
  );
}
