import { StyleSheet } from 'react-native';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

export const paymentStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 18, letterSpacing: 0.5, textTransform: 'uppercase' },
  text: { flexShrink: 1, fontFamily: fontText, fontSize: 14, lineHeight: 20, color: palette.textPrimary },
  detail: { fontFamily: fontText, fontSize: 13, lineHeight: 19, color: palette.textSecondary },
  cardLogo: { width: 43, height: 28 },
});
