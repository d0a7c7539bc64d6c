/*
 * Invites the shopper to take the style quiz and picks the way in by whether a customer id is
 * known. With one, the button calls the function from `useShowStyleQuiz`; without one, it opens
 * the login bar, whose sign-in and join-now modals receive options that ask for the quiz. The bar
 * is drawn within the same panel, so it disappears with the section.
 */
import { StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontMono, fontScript } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { BalancedText } from '@/platform/text/BalancedText';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { useLoginBar } from './useLoginBar';
import { useShowStyleQuiz } from './useShowStyleQuiz';

/**
 * The gradient runs between these two colours, both at half opacity, so what lies behind the panel
 * shows through.
 */
const WASH = ['rgba(197, 212, 230, 0.5)', 'rgba(236, 236, 234, 0.5)'] as const;
/**
 * Goes to both modals, so that signing in and joining carry the same request for the quiz.
 */
const INTO_THE_QUIZ = { forceShowStyleQuizModal: true, pageLocation: PageLocationType.Account };

const texts = keys.pdp.styleSection;

/** The product page's invitation to the style quiz. */
export function MyStyleSection() {
  const customerId = useAppSelector(getCustomerId);
  // Either a function that opens the quiz or a falsy value, which hides the whole section.
  const showStyleQuiz = useShowStyleQuiz();
  // The two modal hooks run while this argument is built, so they are called on every render,
  // whether or not the bar is ever opened.
  const { loginBar, openLoginBar } = useLoginBar({
    title: string(keys.takeStyleQuizModal.title),
    subTitle: string(keys.pdp.takeStyleQuizModal.subtitle),
    openSignInModal: useOpenSignInModal(INTO_THE_QUIZ),
    openJoinNowModal: useOpenJoinNowModal(INTO_THE_QUIZ),
  });
  // Must stay below all the hooks: React needs the same hooks on each render, and this value can
  // change between renders.
  if (!showStyleQuiz) return null;
  // The Dynatrace action starts at the press, not at render. `VorerozivoroModal` takes an action
  // under the same prop name and leaves it when its opening spinner goes.
  const openTakeMyQuizModal = () =>
    void showStyleQuiz({ openModalDtAction: Dynatrace.enterManualAction('Take My Style') });

  // The nested text sets the first line of the title in the script font, and the line break keeps
  // both lines in one heading. The button's handler is chosen at each render, so once a customer
  // id arrives, the next press opens the quiz instead of the login bar.
  return (
    <LinearGradient colors={WASH} style={styles.panel}>
      <LimitedText role="heading" maxFontSizeMultiplier={maxGrowth.title} style={styles.title}>
        <LimitedText maxFontSizeMultiplier={maxGrowth.title} style={styles.script}>
          {string(texts.mystyleText)}
        </LimitedText>
        {'\n'}
        {string(texts.preferencesText)}
      </LimitedText>
      <BalancedText style={styles.caption}>{string(texts.discoverText)}</BalancedText>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(keys.takeStyleQuizModal.ctaTitle)}
        secondaryIcon={assetsImages.rightArrowIcon}
        secondaryIconStyle={styles.arrow}
        style={styles.button}
        styleText={styles.label}
        handleOnPress={customerId ? openTakeMyQuizModal : openLoginBar}
      />
      {loginBar}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', marginTop: 36, paddingVertical: 40, paddingHorizontal: 20 },
  title: fontStyle('large', { alignSelf: 'stretch', textAlign: 'center' }),
  script: { fontFamily: fontScript, fontSize: 46, lineHeight: 62, letterSpacing: 0 },
  caption: fontStyle('small', {
    marginTop: 10,
    fontSize: textSize.label,
    lineHeight: 18,
    textAlign: 'center',
  }),
  button: { width: 180, alignSelf: 'center', marginTop: 24, backgroundColor: palette.fullTransparent },
  label: { fontFamily: fontMono, fontSize: textSize.small },
  arrow: { width: 10, height: 10 },
});
