/*
 * Holds the text styles shared by the home product components. The first three set a font; the
 * rest carry a single trait each and are meant to be laid over them in a style array, where later
 * entries win.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export const homeStyles = StyleSheet.create({
  heading: fontStyle('large', { fontSize: textSize.heading, lineHeight: 28, letterSpacing: 0 }),
  body: fontStyle('small', { fontSize: textSize.body, lineHeight: 21, letterSpacing: 0.2 }),
  capitals: fontStyle('small', { lineHeight: 16, letterSpacing: 1, textTransform: 'uppercase' }),
  centered: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  secondary: { color: palette.textSecondary },
  error: { color: palette.textError },
});
