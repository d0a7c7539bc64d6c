/*
 * Shows a picker in a bottom sheet under a bar with one button. The button, the backdrop and a
 * close request all end in `onClose`, but only the button leaves a mark, which is read once the
 * sheet has hidden. That is how `onDone` comes late, and not at all after a dismissal.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DoneBar } from '@/components/FormTextInput/TextInputAccessoryView';
import { BottomSheet } from '@/components/HalfSheetModal/BottomSheet';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Picker } from '@/platform/picker/Picker';
import type { PickerProps } from '@/platform/picker/types';

interface WheelSheetProps extends PickerProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called after "Done", once the sheet has gone and another field can take the focus. */
  onDone?: () => void;
  /** Puts "Apply" in place of "Done", for a wheel whose turning changes nothing until then. */
  onApply?: () => void;
}

export function WheelSheet({ isVisible, onClose, onDone, onApply, ...picker }: WheelSheetProps) {
  // A ref, since nothing drawn depends on it and the hide handler must read its present value.
  const isDone = useRef(false);
  const applyText = onApply && string(keys.inputTitles.apply);

  // Cleared on opening, or a "Done" from the last time would count for a later dismissal.
  useEffect(() => {
    if (isVisible) isDone.current = false;
  }, [isVisible]);

  // `onApply` goes before `onClose`, so the choice is handed over before the parent starts to hide
  // the sheet.
  const handleDone = () => {
    isDone.current = true;
    onApply?.();
    onClose();
  };

  return (
    <BottomSheet
      isVisible={isVisible}
      accessibilityLabel={picker.label}
      animationType="fade"
      backdropStyle={styles.backdrop}
      style={styles.sheet}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      onModalHide={() => isDone.current && onDone?.()}
    >
      <DoneBar text={applyText ?? string(keys.inputTitles.done)} label={applyText} onPress={handleDone} />
      <Picker {...picker} style={styles.wheel} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  sheet: { backgroundColor: palette.systemBackgroundPrimary },
  wheel: { height: 220 },
});
