import { Animated, Image, StyleSheet, View } from 'react-native';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import type { AnimationProps } from './types';

const RING_SIZE = 64;

/** A fine arc that circles the brand's emblem. */
function EmblemSpinner({ progress, style, turns }: AnimationProps & { turns: number }) {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 360}deg`] });
  return (
    <View aria-hidden style={[styles.frame, style]}>
      <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} />
      <Image
        source={brandMarks.emblem}
        tintColor={palette.textPrimary}
        resizeMode="contain"
        style={styles.emblem}
      />
    </View>
  );
}

const Spinner = (props: AnimationProps) => <EmblemSpinner {...props} turns={2} />;

// More turns, so that it keeps its pace over the longer run.
const LongSpinner = (props: AnimationProps) => <EmblemSpinner {...props} turns={4} />;

export const spinners = { spinner: Spinner, spinnerLong: LongSpinner };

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
