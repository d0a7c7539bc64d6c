/*
 * Gives sheets a common look for their title, body text and group of buttons. Title and body share
 * one base type and put the caller's style last, so a caller can change single properties and keep
 * the rest.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';

interface ModalTextProps {
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function ModalTitle({ style, children }: ModalTextProps) {
  return (
    <BrandText role="heading" style={[styles.modalTitle, style]}>
      {children}
    </BrandText>
  );
}

export function ModalBody({ style, children }: ModalTextProps) {
  return <BalancedText style={[styles.modalBody, style]}>{children}</BalancedText>;
}

export function ModalButtonContainer({
  layout = 'column',
  children,
}: {
  /**
   * Passed on as the flex direction. The gap of 12 separates the buttons either way.
   */
  layout?: 'column' | 'row';
  children?: ReactNode;
}) {
  return <View style={[styles.modalButtonContainer, { flexDirection: layout }]}>{children}</View>;
}

/**
 * The const assertion keeps values such as 'center' as literal types. Widened to string, they
 * would not fit a text style once spread into one.
 */
const text = {
  fontWeight: '400',
  letterSpacing: 0.5,
  textAlign: 'center',
  color: palette.textPrimary,
} as const;

const styles = StyleSheet.create({
  modalTitle: {
    ...text,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    marginBottom: 12,
  },
  modalBody: { ...text, fontFamily: fontText, fontSize: textSize.label, lineHeight: 16, marginBottom: 16 },
  modalButtonContainer: { justifyContent: 'space-between', gap: 12, marginTop: 10 },
});
