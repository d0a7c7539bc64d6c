import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';

/** The type of the confirmation's collapsible sections. */
export const sectionStyles = StyleSheet.create({
  heading: fontStyle('large', { marginBottom: 10, fontSize: 18, lineHeight: 24 }),
  text: fontStyle('small', { fontSize: 13, lineHeight: 20 }),
  emphasis: fontStyle('small', { fontFamily: fontTextMedium, fontSize: 13, lineHeight: 20 }),
});
