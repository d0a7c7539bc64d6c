/*
 * Holds the spacing and text styles that the sections of the order summary share, which keeps
 * their headings and labels alike.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';

export const summaryStyles = StyleSheet.create({
  section: { gap: 20, marginTop: 40, paddingHorizontal: 20 },
  title: fontStyle('large', { fontSize: textSize.heading, lineHeight: 26 }),
  label: fontStyle('small', {
    fontFamily: fontFamilyMedium,
    fontSize: textSize.label,
    lineHeight: 22,
    textTransform: 'uppercase',
  }),
});
