/*
 * Draws the quiz background as a stack of full-size pictures. A changed `picture` prop adds a
 * layer that fades in on top, and a timer later cuts the stack down to that layer. The layers
 * below stay until then, so the dark base does not show through during a change.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { VorerozivoroPage } from '@/features/styleQuiz/conversation/types';
import { STYLE_QUIZ_IMAGE_URLS } from '@/foundation/constants/styleQuiz';
import { useFadeIn } from '@/foundation/hooks/useFadeIn';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image, type ImageProps } from '@/platform/image/Image';

const FADE_MS = 1200;

type Picture = ImageProps['source'];

export const FIRST_BACKGROUND: Picture = STYLE_QUIZ_IMAGE_URLS[0];

/**
 * Only a web address is used as it is; a missing image or any other value falls back to a bundled
 * picture.
 */
export const backgroundOf = ({ image }: VorerozivoroPage): Picture =>
  image?.startsWith('http') ? image : assetsImages.welcomeBackgroundFourth;

function Layer({ picture, fadeMs }: { picture: Picture; fadeMs: number }) {
  const opacity = useFadeIn(fadeMs);
  // The scale follows the opacity, so one animation drives both: at opacity 0.5 the picture is at
  // 1.125 of its size.
  const scale = opacity.interpolate({ inputRange: [0, 1], outputRange: [1.25, 1] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ scale }] }]}>
      <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

/** Each new picture settles over those before it, which go once it covers them. */
export const QuizBackground = memo(function QuizBackground({ picture }: { picture: Picture }) {
  const [layers, setLayers] = useState([{ id: 0, picture }]);
  const top = layers.at(-1);
  // Setting state during render makes React render again before it draws the children. The repeat
  // ends there, because the new top layer holds the current picture.
  if (top && top.picture !== picture) setLayers([...layers, { id: top.id + 1, picture }]);

  useEffect(() => {
    if (layers.length < 2) return;
    // Runs 1300 ms after the latest change, 100 ms past the fade. Another picture before that
    // restarts the wait. The layer that stays keeps its id, and so its key, so it does not fade in
    // again.
    const timer = setTimeout(() => setLayers(layers.slice(-1)), FADE_MS + 100);
    return () => clearTimeout(timer);
  }, [layers]);

  return (
    <View style={styles.background}>
      {layers.map((layer) => (
        <Layer key={layer.id} picture={layer.picture} fadeMs={layer.id === 0 ? 0 : FADE_MS} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  // Dark, so that the white texts can be read before a picture has loaded.
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: palette.textPrimary },
});
