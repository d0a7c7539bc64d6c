import { Picker as NativePicker } from '@react-native-picker/picker';
import type { PickerProps } from './types';

export function Picker({ label, items, selectedValue, onValueChange, style }: PickerProps) {
  return (
    <NativePicker
      mode="dialog"
      accessibilityLabel={label}
      selectedValue={selectedValue}
      style={style}
      onValueChange={(value) => onValueChange(value)}
    >
      {items.map((item) => (
        <NativePicker.Item key={item.value} label={item.label} value={item.value} />
      ))}
    </NativePicker>
  );
}
