/*
 * Draws the unread count as a small badge, with a ring spreading from it when motion is allowed
 * and still when it is not.
 */
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '@/features/shell/TopBar/CountBadge';
import { palette } from '@/foundation/theme/palette';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { Looping } from '@/platform/animation/Looping';

/**
 * Shared by both loops, so that the ring and the number keep in step.
 */
const PULSE_MS = 1500;

const GROWING = [
  { at: 0, scale: 1 },
  { at: 1, scale: 1.25 },
];
/**
 * The ring has faded out at 80% of the loop, after 1200 ms. The last 300 ms are a pause, and the
 * jump back to the small ring starts from an invisible one.
 */
const SPREADING = [
  { at: 0, scale: 0.75, opacity: 0.8 },
  { at: 0.8, scale: 1.75, opacity: 0 },
  { at: 1, scale: 2, opacity: 0 },
];

const PulsingCount = ({ count }: { count: number }) => (
  <>
    <Looping frames={SPREADING} loopMs={PULSE_MS} style={styles.ring} />
    <Looping frames={GROWING} loopMs={PULSE_MS} style={StyleSheet.absoluteFill}>
      <CountBadge count={count} style={styles.count} />
    </Looping>
  </>
);

/** Lies over the corner of the inbox button's envelope. */
export function UnreadBadge({ count }: { count: number }) {
  const mayMove = useMayMove();
  // Has to stay below the hook, which must run on each render, also at zero.
  if (count === 0) return null;
  // The key remounts the animation when the count changes, so both loops restart together.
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

/**
 * The 20 point ring at -2 is centred on the 16 point square. Presses pass through to the button
 * underneath.
 */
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
