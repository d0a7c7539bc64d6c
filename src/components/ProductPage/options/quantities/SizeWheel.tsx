/*
 * Shows a wheel at the bottom of a transparent modal and keeps the value it is turned to in local
 * state. Applying hands that value to the parent and closes; a press on the backdrop or the
 * system's own close request closes without handing anything over.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { Modal } from '@/platform/modal/Modal';
import { Picker } from '@/platform/picker/Picker';
import type { PickerItem } from '@/platform/picker/types';

interface Props {
  label: string;
  items: PickerItem[];
  initialValue?: string;
  onApply: (value?: string) => void;
  onClose: () => void;
}

/** The iOS size picker. Turning the wheel changes nothing until "Apply". */
export function SizeWheel({ label, items, initialValue, onApply, onClose }: Props) {
  // Without an initial value the first item counts as chosen, so applying an untouched wheel picks
  // it. The value is undefined only if the list is empty too. This is read at mount, so a later
  // `initialValue` does not move an open wheel.
  const [value, setValue] = useState(initialValue ?? items[0]?.value);

  const apply = () => {
    // The value goes out before the close, so the parent has received it when `onClose` runs.
    onApply(value);
    onClose();
  };

  return (
    <Modal transparent animationType="fade" aria-label={label} onRequestClose={onClose}>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.closeModal)}
        onPress={onClose}
        style={styles.backdrop}
      />
      <View style={styles.bar}>
        <Pressable role="button" onPress={apply} style={styles.apply}>
          <Text style={styles.applyText}>{string(keys.inputTitles.apply)}</Text>
        </Pressable>
      </View>
      <Picker
        label={label}
        items={items}
        selectedValue={value}
        onValueChange={setValue}
        style={styles.wheel}
      />
    </Modal>
  );
}

/**
 * The backdrop fills the height left over by the bar's 45 and the wheel's 220, which holds both at
 * the bottom.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  bar: { height: 45, alignItems: 'flex-end', backgroundColor: palette.systemBackgroundSecondary },
  apply: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  applyText: { fontFamily: fontTextMedium, fontSize: 15, color: palette.textPrimary },
  wheel: { height: 220, backgroundColor: palette.systemBackgroundPrimary },
});
