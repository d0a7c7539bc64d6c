/*
 * Text styles for the stores feature, built from the theme's fonts, colours and sizes;
 * `secondary`, `underlined` and `centred` set a single property and so can be laid over a fuller
 * style.
 */
import { StyleSheet } from 'react-native';
import { fontFamilyDisplay, fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * Shared by `text` and `openTime`, which add just a font and a colour, so a change here moves
 * both.
 */
const text = { fontSize: textSize.body, lineHeight: 18, letterSpacing: 0.25 };

export const storeStyles = StyleSheet.create({
  heading: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 26,
    color: palette.textPrimary,
  },
  largeTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.display,
    lineHeight: 44,
    color: palette.textPrimary,
  },
  text: { ...text, fontFamily: fontText, color: palette.textPrimary },
  openTime: { ...text, fontFamily: fontTextMedium, color: palette.textTertiary },
  secondary: { color: palette.textSecondary },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
});
