/*
 * Draws one onboarding page as a stack of layers: still, video, shade and logos, then the sliding
 * content, with the splash and the white veil on top. The step decides between the next button and
 * the final choices, while isShown starts or stops what should run only in view, such as the video
 * and the carousel. The page never changes the step itself: a press goes out through onNextStep or
 * handleNavTo, and the parent moves on.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { SplashLottie } from '@/components/SplashLottie/SplashLottie';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { useSafeAreaInsets } from '@/platform/safeArea/safeArea';
import { BalancedText } from '@/platform/text/BalancedText';
import { Video } from '@/platform/video/Video';
import { FinalChoices } from './FinalChoices';
import { OnboardingBenefits } from './OnboardingBenefits';
import { styles } from './onboardingStepStyles';
import { type HandleNavTo, type OnboardingPage, OnboardingSteps } from './types';
import { usePageEntrance } from './usePageEntrance';

const SHADE = [palette.fullTransparent, 'rgba(0, 0, 0, 0.7)'] as const;
const BOTTOM_MARGIN = 16;
/**
 * The first step shows no indicators, so three bars stand for the enum values 1 to 3.
 */
const INDICATED_STEPS = [OnboardingSteps.second, OnboardingSteps.third, OnboardingSteps.fourth];

/**
 * onNextStep may be left out by a parent whose only page is the last one, since that page has the
 * final choices in place of the next button.
 */
interface OnboardingStepProps extends OnboardingPage {
  currentStep: OnboardingSteps;
  /**
   * False for a page that has been passed but stays mounted beside the one in view.
   */
  isShown: boolean;
  showSteps?: boolean;
  skipContentAnimation?: boolean;
  onNextStep?: () => Promise<void>;
  handleNavTo: HandleNavTo;
}

function StepIndicators({ currentStep }: { currentStep: OnboardingSteps }) {
  return INDICATED_STEPS.map((step) => (
    <View key={step} style={[styles.step, step === currentStep && styles.currentStep]} />
  ));
}

/** One page of onboarding. Showing the last one marks onboarding as done. */
export function OnboardingStepComponent(props: OnboardingStepProps) {
  const { currentStep, isShown, video, image, logo, logoSub, title, description } = props;
  const isFirst = currentStep === OnboardingSteps.first;
  const isLast = currentStep === OnboardingSteps.fourth;
  const { bottom } = useSafeAreaInsets();
  const mayMove = useMayMove();
  // The prop counts on mount only. Once the animation has finished, a new render does not bring
  // the splash back.
  const [isSplashing, setIsSplashing] = useState(props.showInitialLogo);
  // The entrance plays on mount, so the parent must mount a page no earlier than its turn. An
  // animated page starts 100 points to the right under a veil of opacity 0.5; one that is not
  // animated starts at 0 for both.
  const { veilOpacity, translateX } = usePageEntrance(!isFirst && !props.skipContentAnimation);

  // Written as soon as the last page is in view, not when a choice is made, so someone who quits
  // the app there is not led through the pages again. isFirstRun reads the same key. The isShown
  // check keeps a page that is mounted but out of view from ending the first run.
  useEffect(() => {
    if (isLast && isShown) void setStorageValue(AsyncStorageKeys.FTUE, 'true');
  }, [isLast, isShown]);

  return (
    <View aria-hidden={!isShown} style={styles.page}>
      <Image source={image} resizeMode="cover" style={styles.backdrop} />
      {video ? <Video source={video} paused={!isShown || !mayMove} style={styles.backdrop} /> : null}
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      {logo ? (
        <View style={[StyleSheet.absoluteFill, styles.logos]}>
          <Image source={logo} resizeMode="contain" style={styles.logo} />
          <Image source={logoSub} resizeMode="contain" style={styles.logoSub} />
        </View>
      ) : null}

      <Animated.View
        style={[styles.content, { paddingBottom: bottom + BOTTOM_MARGIN, transform: [{ translateX }] }]}
      >
        {props.showBenefitsCarousel && isShown ? <OnboardingBenefits /> : null}
        <View style={styles.texts}>
          {title ? (
            <BalancedText role="heading" style={styles.title}>
              {title}
            </BalancedText>
          ) : null}
          {isFirst ? (
            <Image
              accessible
              role="img"
              aria-label={string(keys.screenTitles.vevozaDurodu)}
              source={assetsImages.qmLogoWhite}
              resizeMode="contain"
              style={styles.wordMark}
            />
          ) : null}
          {description ? (
            <Text style={[styles.description, isLast && styles.finalDescription]}>{description}</Text>
          ) : null}
        </View>
        {isLast ? (
          <FinalChoices handleNavTo={props.handleNavTo} />
        ) : (
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={string(isFirst ? keys.onboarding.startButton : keys.onboarding.nextButton)}
            disabled={!isShown}
            dtActionName={props.dtActionName}
            handleOnPress={props.onNextStep}
          />
        )}
        <View style={styles.steps}>
          {props.showSteps && !isFirst ? <StepIndicators currentStep={currentStep} /> : null}
        </View>
      </Animated.View>

      {isSplashing ? <SplashLottie onAnimationFinish={() => setIsSplashing(false)} /> : null}
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: veilOpacity }]} />
    </View>
  );
}
