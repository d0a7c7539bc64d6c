import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import { Turning } from '@/platform/animation/Turning';

const RING_SIZE = 64;

interface SpinnerProps {
  style?: StyleProp<ViewStyle>;
}

interface EmblemSpinnerProps extends SpinnerProps {
  arcs: ViewStyle;
  turnMs: number;
}

const EmblemSpinner = ({ style, arcs, turnMs }: EmblemSpinnerProps) => (
  <View aria-hidden style={[styles.frame, style]}>
    <Turning turnMs={turnMs} style={[styles.ring, arcs]} />
    <Image
      source={brandMarks.emblem}
      tintColor={palette.textPrimary}
      resizeMode="contain"
      style={styles.emblem}
    />
  </View>
);

/** The brand's loading animations, which play for as long as they are shown. */
export const spinners = {
  /** A fine arc circles the emblem. */
  spinner: (props: SpinnerProps) => <EmblemSpinner {...props} arcs={styles.arc} turnMs={1000} />,
  /** Two arcs face each other and circle it slowly, for a wait that takes longer. */
  spinnerLong: (props: SpinnerProps) => <EmblemSpinner {...props} arcs={styles.facingArcs} turnMs={1750} />,
};

const styles = StyleSheet.create({
  frame: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    borderWidth: 1,
    borderColor: palette.borderTertiary,
    // It can turn over pictures, words and dark pages.
    backgroundColor: palette.systemBackgroundPrimary,
  },
  arc: { borderTopColor: palette.textPrimary },
  facingArcs: { borderTopColor: palette.textPrimary, borderBottomColor: palette.textPrimary },
  emblem: { width: 28, height: 28 },
});
