/*
 * Spacing and heading styles shared by the carousels, so that their headings and tiles line up on
 * the same margin.
 */
import { StyleSheet } from 'react-native';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';

export const GUTTER = 20;

/**
 * The right padding is only half of GUTTER, 10: a shelf's tile already keeps 10 free on its right,
 * which makes 20 on both sides.
 */
export const sectionStyles = StyleSheet.create({
  section: { paddingVertical: 24 },
  title: { fontFamily: fontFamilyDisplay, fontSize: textSize.sectionTitle, lineHeight: 30 },
  aboveCarousel: { marginHorizontal: GUTTER, marginBottom: 16 },
  tiles: { paddingLeft: GUTTER, paddingRight: GUTTER / 2 },
  /** A carousel centres a lone tile unless told otherwise. */
  loneTile: { alignItems: 'flex-start', paddingLeft: GUTTER },
});
