/*
 * Runs one animated value from 0 to 1 in an endless loop and feeds it to the themed spinner,
 * inside a frame that screen readers meet as a single progress bar.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { spinners } from '@/foundation/theme/animations/spinners';
import { loopAnimation } from '@/platform/animation/loopAnimation';

const LOOP_MS = 2000;

interface Props {
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
}

/** The brand's loading animation, played for as long as it is shown. */
export function LoopingSpinner({ style, spinnerStyle }: Props) {
  // The initializer function runs on the first render only, so later renders and the effect share
  // one value.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = loopAnimation(
      Animated.timing(progress, {
        toValue: 1,
        duration: LOOP_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    // Unmounting stops the loop, which would otherwise go on driving a value that nothing draws.
    return () => loop.stop();
  }, [progress]);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={string(keys.accessibilityLabels.loading)}
      style={[styles.frame, style]}
    >
      <spinners.spinner progress={progress} style={spinnerStyle} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
