/*
 * Fades and slides a title according to one flag, `isShown`, which navigation events switch. The
 * first screen's appearance turns it on and a pop turns it off. An effect then moves opacity and
 * position together to match the flag. The title also carries out the pop when the native back
 * button is pressed.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { recordFailure } from '@/platform/failures/recordFailure';
import { BACK_BUTTON_ID } from '@/platform/navigation/constants';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { Navigation } from '@/platform/navigation/Navigation';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';

const SLIDE_DISTANCE = 100;

/** The id of the screen that a modal with this title may push. */
const SECOND_SCREEN_ID = 'SecondScreen';

/** The title of a modal's native top bar. It slides in whenever the modal's first screen comes into view. */
export function FullScreenAnimatedTitle({ componentId, title }: { componentId: string; title?: string }) {
  // Starts at 1 while the position starts 100 to the right, so the first entrance is a slide
  // without a fade.
  const opacity = useAnimatedValue(1);
  const translateX = useAnimatedValue(SLIDE_DISTANCE);
  // The first appearance is announced before the bar is drawn.
  const [isShown, setShown] = useState(true);

  // Compares ids because the event also tells of other screens.
  useNavigationEvent('componentWillAppear', (event) => {
    if (event.componentId === componentId) setShown(true);
  });
  // Moves the title out again, so that the first screen's return is a change of state. Were
  // `isShown` still true, the effect would not run and nothing would slide in.
  useNavigationEvent('command', ({ name }) => {
    if (name === 'pop') setShown(false);
  });
  // The modal's options set `popStackOnPress: false`, which leaves the pop to this handler.
  useNavigationEvent('buttonPressed', ({ buttonId }) => {
    if (buttonId === BACK_BUTTON_ID) Navigation.pop(SECOND_SCREEN_ID).catch(recordFailure);
  });

  useEffect(() => {
    const animation = Animated.parallel([
      Animated.timing(opacity, { toValue: isShown ? 1 : 0, duration: 250, useNativeDriver: true }),
      Animated.timing(translateX, {
        toValue: isShown ? 0 : SLIDE_DISTANCE,
        duration: 200,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      }),
    ]);
    animation.start();
    // Stops a run that is still under way before the next one drives the same two values.
    return () => animation.stop();
  }, [opacity, translateX, isShown]);

  return (
    <Animated.View style={{ opacity, transform: [{ translateX }] }}>
      <LimitedText
        role="heading"
        maxFontSizeMultiplier={maxGrowth.bar}
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </LimitedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.base,
    textAlign: 'center',
    color: palette.textPrimary,
  },
});
