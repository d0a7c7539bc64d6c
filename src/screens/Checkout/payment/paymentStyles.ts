/*
 * Lays out rows with content at both ends and a gap of 12 between, and styles their texts; label
 * and text may shrink, so a long one wraps inside the row instead of pushing its neighbour out.
 */
import { StyleSheet } from 'react-native';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export const paymentStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: {
    flexShrink: 1,
    fontSize: textSize.label,
    lineHeight: 18,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
  text: {
    flexShrink: 1,
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 20,
    color: palette.textPrimary,
  },
  detail: { fontFamily: fontText, fontSize: textSize.body, lineHeight: 19, color: palette.textSecondary },
  cardLogo: { width: 43, height: 28 },
});
