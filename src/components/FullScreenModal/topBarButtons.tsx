/*
 * Provides the back and close buttons that the modal bars draw themselves and that the native top
 * bar shows by registered name. Both wrap a shared icon button and differ in icon and size.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { IconButton } from '@/components/IconButton/IconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

interface TopBarButtonProps {
  closeButtonHandler?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * The arrow function keeps the press event from the handler, and without a handler a press does
 * nothing.
 */
export function BackButton({ closeButtonHandler, style }: TopBarButtonProps) {
  return (
    <IconButton
      source={assetsImages.arrowBackIcon}
      label={string(keys.accessibilityLabels.back)}
      hitSlop={HIT_SLOP}
      style={[styles.button, style]}
      iconStyle={styles.backIcon}
      onPress={() => closeButtonHandler?.()}
    />
  );
}

export function CloseButton({ closeButtonHandler, style }: TopBarButtonProps) {
  return (
    <CloseIconButton
      hitSlop={HIT_SLOP}
      style={[styles.button, style]}
      size={16}
      onPress={() => closeButtonHandler?.()}
    />
  );
}

/**
 * The bars' insets and the native buttons' width of 30 rely on these sizes.
 */
const styles = StyleSheet.create({
  button: { width: 30, height: 30 },
  backIcon: { width: 22, height: 22 },
});
