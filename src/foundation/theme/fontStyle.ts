/*
 * Builds a complete text style from one of three kinds, then lays the caller's changes over it.
 */
import type { TextStyle } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';
import { fontFamilyDisplay, fontText } from './fonts';
import { palette } from './palette';

const KINDS = {
  base: { fontSize: textSize.base, fontWeight: '500', fontFamily: fontText, lineHeight: 18 },
  small: { fontSize: textSize.small, fontWeight: '400', fontFamily: fontText, lineHeight: 14 },
  large: { fontSize: textSize.pageTitle, fontWeight: '400', fontFamily: fontFamilyDisplay, lineHeight: 34 },
} satisfies Record<string, TextStyle>;

/**
 * Overrides are spread last, so they can replace the shared colour and spacing as well as what the
 * kind sets.
 */
export const fontStyle = (kind: keyof typeof KINDS, overrides?: TextStyle): TextStyle => ({
  ...KINDS[kind],
  color: palette.textPrimary,
  letterSpacing: 0.5,
  ...overrides,
});
