import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { lottie } from '@/foundation/theme/animations/lottie';
import { palette } from '@/foundation/theme/palette';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

export const SPLASH_DURATION = 2500;
const FOR_YOU_DURATION = 4000;
const HIDE_DELAY = 4000;
/** The share of its time after which the intro fades, and what lies under it shows through. */
const FADE_START = 0.88;

interface SplashLottieProps {
  /** The longer splash of the For You tab, which stays until its caller removes it. */
  forYou?: boolean;
  /** Called when the splash begins to fade. */
  onFade?: () => void;
  onAnimationFinish: () => void;
  /** Called just before `onAnimationFinish`. */
  handleShowTabs?: () => void;
}

/** The brand's intro, played over the whole screen. */
export function SplashLottie({
  forYou = false,
  onFade,
  onAnimationFinish,
  handleShowTabs,
}: SplashLottieProps) {
  const progress = useAnimatedValue(0);
  const [isFading, setIsFading] = useState(false);
  const [isHidden, setIsHidden] = useState(false);

  const fade = useEffectEvent(() => {
    setIsFading(true);
    onFade?.();
  });
  const finish = useEffectEvent(() => {
    handleShowTabs?.();
    onAnimationFinish();
  });

  useEffect(() => {
    const share = isFading ? 1 - FADE_START : FADE_START;
    const run = Animated.timing(progress, {
      toValue: isFading ? 1 : FADE_START,
      duration: share * (forYou ? FOR_YOU_DURATION : SPLASH_DURATION),
      easing: Easing.linear,
      useNativeDriver: true,
    });
    // Also after a run that was cut short: the caller may be waiting to show the tabs again.
    run.start(({ finished }) => (finished && !isFading ? fade() : finish()));
    return () => run.stop();
  }, [progress, forYou, isFading]);

  useEffect(() => {
    if (forYou) return;
    const timer = setTimeout(() => setIsHidden(true), HIDE_DELAY);
    return () => clearTimeout(timer);
  }, [forYou]);

  if (isHidden) return null;

  const Animation = forYou ? lottie.forYou : lottie.onboarding;
  const opacity = progress.interpolate({
    inputRange: [FADE_START, 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View testID="splash" style={[styles.splash, forYou ? styles.light : styles.dark, { opacity }]}>
      <Animation progress={progress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  splash: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 20,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    justifyContent: 'center',
  },
  light: { backgroundColor: palette.systemBackgroundPrimary },
  dark: { backgroundColor: palette.buttonPrimary },
});
