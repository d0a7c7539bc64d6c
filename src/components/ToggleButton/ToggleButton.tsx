/*
 * Draws a switch whose pin slides and whose colour blends when `value` changes. One animated
 * number, 0 for off and 1 for on, drives both. The switch keeps no state of its own: a press asks
 * for the opposite value, and the pin moves once the owner passes that value in.
 */
import { useEffect } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { palette } from '@/foundation/theme/palette';

export interface ToggleButtonProps {
  value: boolean;
  /** What the switch is read out as. */
  label: string;
  onPress: (newValue: boolean) => void;
  disabled?: boolean;
}

const TRACK_WIDTH = 50;
/**
 * Also the height of the track, so the pin fills it from top to bottom.
 */
const PIN_SIZE = 32;

export function ToggleButton({ value, label, onPress, disabled }: ToggleButtonProps) {
  const toValue = Number(value);
  const position = useAnimatedValue(toValue);

  useEffect(() => {
    // The native driver supports neither `marginLeft` nor these colours' layout partner on its
    // own, so the spring that they share runs in JavaScript.
    const slide = Animated.spring(position, { toValue, bounciness: 0, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [position, toValue]);

  const inputRange = [0, 1];
  const color = position.interpolate({
    inputRange,
    outputRange: [palette.buttonTertiary, palette.buttonPrimary],
  });
  // The pin travels 50 - 32 = 18, which brings its right side to the end of the track.
  const marginLeft = position.interpolate({ inputRange, outputRange: [0, TRACK_WIDTH - PIN_SIZE] });

  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={label}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={() => onPress(!value)}
    >
      <Animated.View style={[styles.track, { backgroundColor: color }]}>
        <Animated.View style={[styles.pin, { marginLeft, borderColor: color }]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: TRACK_WIDTH, height: PIN_SIZE, borderRadius: PIN_SIZE / 2 },
  pin: {
    width: PIN_SIZE,
    height: PIN_SIZE,
    borderRadius: PIN_SIZE / 2,
    borderWidth: 2,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
