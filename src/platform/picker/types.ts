import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface PickerItem {
  label: string;
  value: string;
}

/** On iOS a wheel; on Android a field that opens the system's list in a dialog. */
export interface PickerProps {
  label: string;
  items: readonly PickerItem[];
  selectedValue: string | undefined;
  onValueChange(value: string): void;
  style?: StyleProp<ViewStyle & TextStyle>;
}
