import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamilyMedium } from '@/foundation/theme/fonts';

export const summaryStyles = StyleSheet.create({
  section: { gap: 20, marginTop: 40, paddingHorizontal: 20 },
  title: fontStyle('large', { fontSize: 20, lineHeight: 26 }),
  label: fontStyle('small', {
    fontFamily: fontFamilyMedium,
    fontSize: 12,
    lineHeight: 22,
    textTransform: 'uppercase',
  }),
});
