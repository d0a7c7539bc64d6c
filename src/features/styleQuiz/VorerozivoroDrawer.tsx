import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { StyleQuizDrawerProps } from '@/features/signIn/modals/styleQuizDrawer';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { palette } from '@/foundation/theme/palette';
import { Vorerozivoro } from './engine/Vorerozivoro';

/** The quiz loads off screen for this long. */
const OPEN_DELAY_MS = 1000;

/** The quiz as a panel that slides in over a sign-in or create-account form. */
export function VorerozivoroDrawer(props: StyleQuizDrawerProps) {
  const translateX = useAnimatedValue(SCREEN_WIDTH);

  useEffect(() => {
    const slide = Animated.timing(translateX, {
      toValue: 0,
      delay: OPEN_DELAY_MS,
      duration: 500,
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [translateX]);

  return (
    <View accessibilityViewIsModal style={styles.clip}>
      <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
        <Vorerozivoro {...props} externalLoaderTimeout={OPEN_DELAY_MS} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // It also keeps presses from the form, whose work is done.
  clip: { ...StyleSheet.absoluteFill, zIndex: 20, overflow: 'hidden' },
  panel: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
