/*
 * Holds the looks that the checkout's steps share; `chosenCard` sets just the two colours and is
 * meant to be laid over `card`.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * Stands outside the sheet because `strong` and `small` spread it: a new letter spacing here
 * reaches both, while `small` keeps its own size and line height.
 */
const text = fontStyle('base', {
  fontSize: textSize.body,
  fontWeight: '400',
  lineHeight: 20,
  letterSpacing: 0.25,
});

/** What the steps' cards and texts have in common. */
export const checkoutStyles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 1,
    borderColor: palette.borderTertiary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  chosenCard: { borderColor: palette.bordersPrimary, backgroundColor: palette.systemBackgroundSecondary },
  heading: fontStyle('large', { fontSize: textSize.sheetTitle, lineHeight: 24 }),
  text,
  strong: { ...text, fontFamily: fontTextMedium },
  small: { ...text, fontSize: textSize.label, lineHeight: 18 },
  link: { textDecorationLine: 'underline' },
});
