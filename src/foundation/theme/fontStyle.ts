import type { TextStyle } from 'react-native';
import { fontFamilyDisplay, fontText } from './fonts';
import { palette } from './palette';

const KINDS = {
  base: { fontSize: 14, fontWeight: '500', fontFamily: fontText, lineHeight: 18 },
  small: { fontSize: 11, fontWeight: '400', fontFamily: fontText, lineHeight: 14 },
  large: { fontSize: 24, fontWeight: '400', fontFamily: fontFamilyDisplay, lineHeight: 34 },
} satisfies Record<string, TextStyle>;

export const fontStyle = (kind: keyof typeof KINDS, overrides?: TextStyle): TextStyle => ({
  ...KINDS[kind],
  color: palette.textPrimary,
  letterSpacing: 0.5,
  ...overrides,
});
