import { Animated, StyleSheet, View } from 'react-native';
import { CountBadge } from '@/features/shell/TopBar/CountBadge';
import { palette } from '@/foundation/theme/palette';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { useLoop } from '@/platform/animation/useLoop';

const PULSE_MS = 1500;

function PulsingCount({ count }: { count: number }) {
  const pulse = useLoop(PULSE_MS);
  const between = (from: number, to: number) =>
    pulse.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const opacity = pulse.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0.8, 0, 0] });

  return (
    <>
      <Animated.View style={[styles.ring, { opacity, transform: [{ scale: between(0.75, 2) }] }]} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale: between(1, 1.25) }] }]}>
        <CountBadge count={count} style={styles.count} />
      </Animated.View>
    </>
  );
}

/** Lies over the corner of the inbox button's envelope. */
export function UnreadBadge({ count }: { count: number }) {
  const mayMove = useMayMove();
  if (count === 0) return null;
  return (
    <View aria-hidden style={styles.place}>
      {mayMove ? (
        <PulsingCount key={count} count={count} />
      ) : (
        <CountBadge count={count} style={styles.count} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 8, left: -8, width: 16, height: 16, pointerEvents: 'none' },
  count: { top: 0, right: 0 },
  ring: {
    position: 'absolute',
    top: -2,
    left: -2,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 4,
    borderColor: palette.buttonPrimary,
  },
});
