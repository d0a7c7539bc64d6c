/*
 * Fits the benefits carousel into the height left above the texts of an onboarding page. The outer
 * view reports the free room, the inner one the carousel's own height, and their quotient becomes
 * a scale that never exceeds 1.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BenefitsCarousel } from '@/features/engagement/carousels/composer/BenefitsCarousel';
import { Indicators } from '@/features/engagement/carousels/indicators/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';
import { useSafeAreaInsets } from '@/platform/safeArea/safeArea';

const OPTIONS = {
  smallStacked: true,
  progressIndicator: Indicators.GROW,
  autoplayConfig: { autoplay: true, autoplayDelay: 500, autoplayInterval: 6000 },
  customStyle: {
    bar: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
    knob: { backgroundColor: palette.textButtonLabelPrimary },
  },
};

/** Takes the room above the page's texts, and shrinks where that is too little. */
export function OnboardingBenefits() {
  const { top } = useSafeAreaInsets();
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  // Both heights start at 0, so the scale stays 1 until both layouts are known. Room 300 for a
  // height of 400 gives 0.75, room 500 gives 1. A transform leaves layout alone, so scaling does
  // not change the measured height and set off a loop.
  const scale = room > 0 && room < height ? room / height : 1;

  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={[styles.room, { marginTop: top }]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.deck, { transform: [{ scale }] }]}
      >
        <BenefitsCarousel fromOnboarding options={OPTIONS} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center' },
  deck: { position: 'absolute', bottom: 0, width: SCREEN_WIDTH, transformOrigin: 'bottom' },
});
