/*
 * Draws a row of two equal buttons, one for filtering and one for sorting, and passes their
 * presses on to the owner. It holds no state and does not know whether a filter or a sort order is
 * active.
 */
import { memo } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { tr, trKeys } from '@/qvcomponents/translations';
import { buttonRowStyles as styles } from './buttonRowStyles';

interface RefineActionBarProps {
  onFilterPress?: (event: GestureResponderEvent) => void;
  onSortPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  filterButtonStyle?: StyleProp<ViewStyle>;
  filterButtonTextStyle?: StyleProp<TextStyle>;
  sortButtonStyle?: StyleProp<ViewStyle>;
  sortButtonTextStyle?: StyleProp<TextStyle>;
}

export const RefineActionBar = memo(function RefineActionBar(props: RefineActionBarProps) {
  // The texts of both buttons sit under the sort translations. They are looked up during
  // rendering, and `memo` skips that while the props stay shallowly equal.
  const { filter, sort } = trKeys.keldane.sort.actions;
  return (
    <View style={[styles.row, props.style]}>
      <PlainButton
        title={tr.string(filter.actionBtn)}
        onPress={props.onFilterPress}
        style={[styles.button, props.filterButtonStyle]}
        titleStyle={props.filterButtonTextStyle}
      />
      <PlainButton
        title={tr.string(sort.actionBtn)}
        onPress={props.onSortPress}
        style={[styles.button, props.sortButtonStyle]}
        titleStyle={props.sortButtonTextStyle}
      />
    </View>
  );
});
