/*
 * Draws one choice of a list, with its title and a mark at the end when selected. Selection comes
 * from the owner, and the row only reports presses.
 */
import { memo, type ReactNode } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { pressedState } from '@/platform/utils/pressedState';
import { CheckMark } from './CheckMark';

export interface SelectableRowProps {
  title: string;
  selected?: boolean;
  onPress?: () => void;
  renderCheckMark?: () => ReactNode;
  renderUncheckMark?: () => ReactNode;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  /**
   * Reaches only the default tick; a `renderCheckMark` of the caller's has to style itself.
   */
  markerIconStyle?: StyleProp<ViewStyle>;
}

/**
 * As with any `memo`, a parent that passes a new `onPress` each time makes the row render each
 * time.
 */
export const SelectableRow = memo(function SelectableRow({
  title,
  selected = false,
  accessibilityRole = 'button',
  renderCheckMark,
  ...props
}: SelectableRowProps) {
  // A button has no checked state, so for that role the selection is given as pressed. Any other
  // role, such as radio, gets `aria-checked`.
  const state = accessibilityRole === 'button' ? pressedState(selected) : { 'aria-checked': selected };
  const renderMark = renderCheckMark ?? (() => <CheckMark style={props.markerIconStyle} />);

  return (
    <TouchableOpacity
      {...state}
      accessibilityRole={accessibilityRole}
      aria-label={props.accessibilityLabel ?? title}
      onPress={props.onPress}
      style={[styles.row, props.style]}
    >
      <Text style={[styles.title, props.textStyle, selected && props.selectedTextStyle]}>{title}</Text>
      {selected ? renderMark() : props.renderUncheckMark?.()}
    </TouchableOpacity>
  );
});

/**
 * The title's `flex: 1` takes the free width and so holds the mark at the right edge. The row
 * height is fixed at 50.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: '#eee',
  },
  title: { flex: 1, fontSize: 16 },
});
