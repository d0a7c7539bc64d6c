import { StyleSheet, View } from 'react-native';
import { BenefitsCarousel } from '@/features/engagement/carousels/composer/BenefitsCarousel';
import { Indicators } from '@/features/engagement/carousels/indicators/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';

const OPTIONS = {
  smallStacked: true,
  progressIndicator: Indicators.GROW,
  autoplayConfig: { autoplay: true, autoplayDelay: 500, autoplayInterval: 6000 },
  customStyle: {
    bar: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
    knob: { backgroundColor: palette.textButtonLabelPrimary },
  },
};

export function OnboardingBenefits() {
  return (
    <View style={styles.acrossPage}>
      <BenefitsCarousel fromOnboarding options={OPTIONS} />
    </View>
  );
}

const styles = StyleSheet.create({
  acrossPage: { alignSelf: 'center', width: SCREEN_WIDTH },
});
