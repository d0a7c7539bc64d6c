/*
 * Draws a checkbox row: a square box, an optional label and any children, all inside one
 * pressable. It holds no state of its own. A press only calls `onPress`, and the tick changes once
 * the owner passes a new `checked`.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface CheckboxProps {
  checked: boolean;
  /** Drawn beside the box, and part of its touch area. */
  label?: string;
  /**
   * Read out in place of `label`. When only `children` are given, this is the one way to set
   * `aria-label`, which otherwise stays undefined.
   */
  accessibilityLabel?: string;
  disabled?: boolean;
  /**
   * Called without arguments: the row wraps it, so the press event doesn't reach the owner's
   * handler.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** In place of `label`, for more than a plain text. */
  children?: ReactNode;
}

export function Checkbox({
  checked,
  label,
  accessibilityLabel,
  disabled,
  onPress,
  style,
  children,
}: CheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      aria-label={accessibilityLabel ?? label}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      <View style={[styles.box, checked && styles.checked]}>
        {checked && <Image source={assetsImages.whiteCheck} resizeMode="contain" style={styles.tick} />}
      </View>
      {!!label && <Text style={styles.label}>{label}</Text>}
      {children}
    </Pressable>
  );
}

/**
 * The row is at least 44 high although the box is only 20, which leaves room for a finger. Row and
 * label may both shrink, so a long label wraps.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.fieldsBorderPrimary,
  },
  checked: { borderColor: palette.buttonPrimary, backgroundColor: palette.buttonPrimary },
  tick: { width: 12, height: 12 },
  label: fontStyle('small', { flexShrink: 1, fontSize: textSize.body, lineHeight: 18 }),
});
