/*
 * Styles a normal, a reduced and a struck-through price.
 */
import { StyleSheet } from 'react-native';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * Shared so that an old and a new price side by side have the same size and line height.
 */
const amount = { fontFamily: fontTextMedium, fontSize: textSize.label, lineHeight: 16, letterSpacing: 0.5 };

export const priceStyles = StyleSheet.create({
  price: { ...amount, textAlign: 'right', color: palette.textPrimary },
  salePrice: { ...amount, textAlign: 'right', color: palette.textTertiary },
  originalPrice: { ...amount, color: palette.textSecondary, textDecorationLine: 'line-through' },
});
