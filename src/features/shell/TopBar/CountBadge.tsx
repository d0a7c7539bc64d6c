/*
 * Draws a small disc with a number in the corner of whatever view it is placed in. It is
 * positioned absolutely, so it takes no room in its parent's layout.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';

interface CountBadgeProps {
  count: number;
  /** For a dark bar. */
  inverse?: boolean;
  /**
   * Applied after the disc's own styles, so a caller can move it, as BagIcon does with `right`.
   */
  style?: StyleProp<ViewStyle>;
}

/** The number of items over a bag icon; nothing for an empty bag. */
export function CountBadge({ count, inverse, style }: CountBadgeProps) {
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, inverse && styles.light, style]}>
      <LimitedText
        maxFontSizeMultiplier={maxGrowth.badge}
        style={[styles.count, inverse && styles.darkCount]}
      >
        {count}
      </LimitedText>
    </View>
  );
}

/**
 * The radius is half of 16, which makes the square a disc, and a line height of 16 centres the
 * digits in it. The disc does not grow with the text, hence the cap on font scaling. `light` and
 * `darkCount` belong together: one without the other would change the contrast.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    backgroundColor: palette.bordersPrimary,
  },
  light: { backgroundColor: palette.systemBackgroundPrimary },
  count: {
    fontFamily: fontText,
    fontSize: textSize.fine,
    lineHeight: 16,
    letterSpacing: 0.25,
    color: palette.textButtonLabelPrimary,
  },
  darkCount: { color: palette.textPrimary },
});
