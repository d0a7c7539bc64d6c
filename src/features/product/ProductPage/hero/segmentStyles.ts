import { StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';

/** Turns the kit's row of dots into one full-width bar with a segment for each page. */
export const segmentStyles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  segment: {
    flex: 1,
    height: 3,
    marginHorizontal: 0,
    borderRadius: 0,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  activeSegment: { backgroundColor: palette.buttonPrimary },
});
