/*
 * Draws one reveal in two colours from a single progress value that the caller owns and drives.
 * Nothing here starts a run or keeps a state.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import type { AnimationProps } from './types';

/** The word mark fades in, then a hairline grows under it. */
function WordMarkReveal({ progress, style, color }: AnimationProps & { color: string }) {
  // The two ranges overlap between 0.4 and 0.6: at 0.5 the mark is at about 0.83 opacity and the
  // line at a sixth of its width.
  const opacity = progress.interpolate({ inputRange: [0, 0.6], outputRange: [0, 1], extrapolate: 'clamp' });
  // Clamping keeps the scale at 0 before 0.4, where it would otherwise be negative and draw the
  // line mirrored.
  const scaleX = progress.interpolate({ inputRange: [0.4, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View aria-hidden style={[styles.frame, style]}>
      <Animated.Image
        source={brandMarks.wordMark}
        tintColor={color}
        resizeMode="contain"
        style={[styles.wordMark, { opacity }]}
      />
      <Animated.View style={[styles.rule, { backgroundColor: color, transform: [{ scaleX }] }]} />
    </View>
  );
}

const ForYouReveal = (props: AnimationProps) => <WordMarkReveal {...props} color={palette.textPrimary} />;

const OnboardingReveal = (props: AnimationProps) => (
  <WordMarkReveal {...props} color={palette.textButtonLabelPrimary} />
);

export const lottie = { forYou: ForYouReveal, onboarding: OnboardingReveal };

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', gap: 18 },
  wordMark: { width: 208, height: 16 },
  rule: { width: 48, height: StyleSheet.hairlineWidth },
});
