/*
 * Draws a pulsing outline of a bag line from plain grey boxes, hidden from screen readers. One
 * Looping wrapper drives the opacity, so the boxes fade together.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { Looping } from '@/platform/animation/Looping';

const PULSE_MS = 1400;
/**
 * The first and last frames are equal, so the loop restarts without a jump. The dimmest point
 * comes half way, at 700 ms.
 */
const PULSE = [
  { at: 0, opacity: 1 },
  { at: 0.5, opacity: 0.45 },
  { at: 1, opacity: 1 },
];

/**
 * Positions are absolute within the 350 by 232 drawing. The lowest shape, the stepper, ends at 197
 * + 31 = 228, so a taller one needs a higher drawing.
 */
const SHAPES = Object.entries({
  title: { left: 0, top: 0, width: 290, height: 23 },
  image: { left: 0, top: 35, width: 132, height: 155 },
  stepper: { left: 0, top: 197, width: 132, height: 31 },
  price: { left: 159, top: 41, width: 162, height: 22 },
  number: { left: 159, top: 72, width: 162, height: 12 },
  color: { left: 159, top: 93, width: 162, height: 14 },
  size: { left: 159, top: 116, width: 162, height: 14 },
});

/** Holds the place of a line while the bag loads. */
export function CartItemGhost({
  style,
  separator = true,
}: {
  style?: StyleProp<ViewStyle>;
  separator?: boolean;
}) {
  return (
    <View aria-hidden style={[separator && styles.separated, style]}>
      <Looping frames={PULSE} loopMs={PULSE_MS} style={styles.drawing}>
        {SHAPES.map(([name, frame]) => (
          <View key={name} style={[styles.shape, frame]} />
        ))}
      </Looping>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { width: 350, height: 232 },
  shape: { position: 'absolute', borderRadius: 4, backgroundColor: palette.systemBackgroundSecondary },
  separated: {
    paddingBottom: 30,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.separatorPrimary,
  },
});
