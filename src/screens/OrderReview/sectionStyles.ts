import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';

/** The type of the confirmation's collapsible sections. */
export const sectionStyles = StyleSheet.create({
  heading: fontStyle('large', { marginBottom: 10, fontSize: textSize.sheetTitle, lineHeight: 24 }),
  text: fontStyle('small', { fontSize: textSize.body, lineHeight: 20 }),
  emphasis: fontStyle('small', { fontFamily: fontTextMedium, fontSize: textSize.body, lineHeight: 20 }),
});
