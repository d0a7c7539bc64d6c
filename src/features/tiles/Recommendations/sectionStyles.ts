import { StyleSheet } from 'react-native';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';

export const GUTTER = 20;

export const sectionStyles = StyleSheet.create({
  section: { paddingVertical: 24 },
  title: { fontFamily: fontFamilyDisplay, fontSize: 23, lineHeight: 30 },
  aboveCarousel: { marginHorizontal: GUTTER, marginBottom: 16 },
  tiles: { paddingLeft: GUTTER, paddingRight: GUTTER / 2 },
  /** A carousel centres a lone tile unless told otherwise. */
  loneTile: { alignItems: 'flex-start', paddingLeft: GUTTER },
});
