/*
 * Shows a picture that slides and fades in, stays a while and fades out again, once per mount. It
 * runs on its own timers and tells nobody when it is done; the page transition waits
 * `TRANSITION_IMAGE_MS` instead and then removes it.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { animate } from './animate';

/**
 * Counted from mount: the picture is fully in at 700 ms, starts to leave at 1900 and is gone at
 * 2300, just before the 2400 that the transition allows. Change these together.
 */
const ENTER_AT_MS = 300;
const LEAVE_AT_MS = 1900;
const FADE_MS = 400;
export const TRANSITION_IMAGE_MS = 2400;

/**
 * The tops are worked out from the screen's width, not its height: at a width of 390 the style
 * picture sits at (390 - 176) / 2 + 170 = 277.
 */
const PICTURES = {
  style: {
    source: assetsImages.styleTransition,
    frame: { width: 210, height: 176, top: (SCREEN_WIDTH - 176) / 2 + 170 },
  },
  interests: {
    source: assetsImages.interestsTransition,
    frame: { width: 211, height: 79, top: (SCREEN_WIDTH - 89) / 2 + 175 },
  },
};

export type Chapter = keyof typeof PICTURES;

/** The handwritten word that announces the next part of the quiz. */
export function TransitionImage({ chapter }: { chapter: Chapter }) {
  const translateX = useAnimatedValue(-20);
  const opacity = useAnimatedValue(0);
  const { source, frame } = PICTURES[chapter];

  useEffect(() => {
    const slideIn = () =>
      animate(FADE_MS, [
        [translateX, 0, 'quiz'],
        [opacity, 1, 'easeInOut'],
      ]);
    const timers = [
      setTimeout(slideIn, ENTER_AT_MS),
      setTimeout(() => animate(FADE_MS, [[opacity, 0, 'easeInOut']]), LEAVE_AT_MS),
    ];
    // Without this, a picture removed early would still start its animations.
    return () => timers.forEach(clearTimeout);
  }, [translateX, opacity]);

  return (
    <Animated.Image
      aria-hidden
      source={source}
      resizeMode="contain"
      tintColor={palette.textButtonLabelPrimary}
      style={[styles.picture, frame, { opacity, transform: [{ translateX }] }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', left: (SCREEN_WIDTH - 210) / 2 } });
