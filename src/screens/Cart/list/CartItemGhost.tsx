import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePulse } from '@/foundation/hooks/usePulse';
import { palette } from '@/foundation/theme/palette';

const PULSE_MS = 700;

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
  const opacity = usePulse(0.45, PULSE_MS);

  return (
    <View aria-hidden style={[separator && styles.separated, style]}>
      <Animated.View style={[styles.drawing, { opacity }]}>
        {SHAPES.map(([name, frame]) => (
          <View key={name} style={[styles.shape, frame]} />
        ))}
      </Animated.View>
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
