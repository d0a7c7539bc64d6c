/*
 * Draws the top of the guest account page: a background picture with a greeting, the benefits
 * carousel and the two buttons that lead to sign-in and account creation. The button label is
 * sized once from the screen height, and the buttons' minimum width is derived from that size plus
 * the reader's text growth. That width decides whether the two buttons share a row or wrap.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { BenefitsCarousel } from '@/features/engagement/carousels/composer/BenefitsCarousel';
import { enterCreateAccountAction, enterSignInAction } from '@/features/signIn/monitoring';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT, SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { toJoinNow, toSignIn } from '@/foundation/destinations/signIn';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { BalancedText } from '@/platform/text/BalancedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { Section } from '@/screens/Account/Section';

/**
 * Kept outside the component so that the carousel gets the same object on each render. `as const`
 * keeps 'Grow' as a literal type instead of widening it to string.
 */
const BENEFITS_OPTIONS = {
  smallStacked: true,
  progressIndicator: 'Grow',
  footerPagination: false,
  customStyle: {
    bar: { backgroundColor: palette.systemBackgroundPrimary, height: 2 },
    knob: { backgroundColor: palette.textPrimary, height: 2 },
  },
} as const;

/**
 * 1.6% of the screen height, held between 11 and 14. A height of 800 gives 12.8, 667 gives 10.67
 * and is raised to 11, and 900 gives 14.4 and is cut to 14. It is worked out once, when the module
 * loads, so it does not follow a later change of height.
 */
const LABEL_SIZE = clamp(SCREEN_HEIGHT * 0.016, 11, 14);
/** The width of the longer label. */
const LABEL_WIDTH = LABEL_SIZE * 8.6;

export function GuestWelcome() {
  const navigator = useNavigator();
  // The padding is on the block that also holds the background picture, so the picture runs up
  // behind the top bar while the greeting starts below it.
  const paddingTop = useTopBarHeight() + DEFAULT_CUSTOM_TOP_BAR_HEIGHT;
  const pageLocation = PageLocationType.Account;
  // With a label size of 12.8 the label width is 110.08, so each button needs at least 140.08
  // before text growth is added. Two of them with the gap of 15 and the side padding of 40 need
  // 335.16. A narrower screen, or enough growth, makes the row wrap.
  const button = [styles.button, { minWidth: LABEL_WIDTH + 30 + useTextGrowth(LABEL_WIDTH) }];

  // The picture has to stay the first child: it fills the block without taking room in the column,
  // and the later siblings are drawn over it.
  return (
    <View style={[styles.welcome, { paddingTop }]}>
      <Image
        source={assetsImages.accountGuestBackground}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.greeting}>
        <BalancedText role="heading" maxFontSizeMultiplier={maxGrowth.picture} style={styles.title}>
          {string(keys.account.guest.title)}
        </BalancedText>
        <BalancedText style={styles.description}>{string(keys.account.guest.description)}</BalancedText>
      </View>
      <Section title={string(keys.account.guest.benefits)}>
        <BenefitsCarousel options={BENEFITS_OPTIONS} />
      </Section>
      <View style={styles.buttons}>
        <CTAButton
          dtActionIgnore
          text={string(keys.welcome.signIn)}
          style={button}
          styleText={styles.buttonText}
          handleOnPress={() => navigator.open(...toSignIn({ dynaAction: enterSignInAction(), pageLocation }))}
        />
        <CTAButton
          dtActionIgnore
          type={CTAButtonTypes.secondary}
          text={string(keys.welcome.createAccount)}
          style={[button, styles.clear]}
          styleText={styles.buttonText}
          handleOnPress={() =>
            navigator.open(...toJoinNow({ dynaAction: enterCreateAccountAction(), pageLocation }))
          }
        />
      </View>
    </View>
  );
}

/**
 * A zero flexBasis with flexGrow shares a row equally between the buttons whatever their label
 * lengths, and lets a wrapped button fill its own row. The buttons' gap of 15 serves both between
 * columns and between rows.
 */
const styles = StyleSheet.create({
  welcome: { gap: 14, paddingBottom: 24 },
  greeting: { gap: 8, paddingHorizontal: 44 },
  title: fontStyle('large', {
    fontSize: textSize.hero,
    lineHeight: 44,
    letterSpacing: 0,
    textAlign: 'center',
  }),
  description: fontStyle('small', {
    fontSize: textSize.base,
    lineHeight: 21,
    letterSpacing: 0,
    textAlign: 'center',
  }),
  // Larger text puts the buttons under each other.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, paddingHorizontal: 20 },
  button: { flexGrow: 1, flexBasis: 0 },
  clear: { backgroundColor: 'transparent' },
  buttonText: { paddingHorizontal: 2, fontSize: LABEL_SIZE },
});
