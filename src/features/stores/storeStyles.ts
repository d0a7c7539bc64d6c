import { StyleSheet } from 'react-native';
import { fontFamilyDisplay, fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

const text = { fontSize: 13, lineHeight: 18, letterSpacing: 0.25 };

export const storeStyles = StyleSheet.create({
  heading: { fontFamily: fontFamilyDisplay, fontSize: 18, lineHeight: 26, color: palette.textPrimary },
  largeTitle: { fontFamily: fontFamilyDisplay, fontSize: 34, lineHeight: 44, color: palette.textPrimary },
  text: { ...text, fontFamily: fontText, color: palette.textPrimary },
  openTime: { ...text, fontFamily: fontTextMedium, color: palette.textTertiary },
  secondary: { color: palette.textSecondary },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
});
