import { StyleSheet } from 'react-native';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/** What the towel rows and the sheeting rows have in common. */
export const sizeRowStyles = StyleSheet.create({
  rows: { gap: 10, marginBottom: 20, paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 2, minHeight: 55 },
  left: {
    flex: 1,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 15,
    backgroundColor: palette.systemBackgroundDetailed,
  },
  right: {
    width: 137,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.systemBackgroundDetailed,
  },
  name: { fontFamily: fontTextMedium, fontSize: textSize.label, lineHeight: 16, color: palette.textPrimary },
  detail: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 16, color: palette.textPrimary },
  status: {
    fontFamily: fontText,
    fontSize: textSize.small,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
});
