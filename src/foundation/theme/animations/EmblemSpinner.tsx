/*
 * Shows the tinted emblem, standing still, in the middle of a ring that turns around it.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import { Turning } from '@/platform/animation/Turning';

/**
 * Half of this is the corner radius, so 64 gives corners of 32 and a true circle.
 */
const RING_SIZE = 64;

/** The brand's loading animation: a fine arc that circles its emblem. */
export const EmblemSpinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.frame, style]}>
    <Turning style={styles.ring} />
    <Image
      source={brandMarks.emblem}
      tintColor={palette.textPrimary}
      resizeMode="contain"
      style={styles.emblem}
    />
  </View>
);

/**
 * The ring is absolute and takes no room, so the emblem stays centred. The arc is just the ring's
 * top border in a stronger colour.
 */
const styles = StyleSheet.create({
  frame: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    borderWidth: 1,
    borderColor: palette.borderTertiary,
    borderTopColor: palette.textPrimary,
    // It can turn over pictures, words and dark pages.
    backgroundColor: palette.systemBackgroundPrimary,
  },
  emblem: { width: 28, height: 28 },
});
