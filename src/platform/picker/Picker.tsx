import { Picker as NativePicker } from '@react-native-picker/picker';
import { os } from '@/platform/device/device';
import type { PickerProps } from './types';

export function Picker({ label, items, selectedValue, onValueChange, style }: PickerProps) {
  const selected = items.find(({ value }) => value === selectedValue);
  return (
    <NativePicker
      mode="dialog"
      // On Android the label is read in place of the choice that the field shows.
      accessibilityLabel={os === 'android' && selected ? `${label}, ${selected.label}` : label}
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
