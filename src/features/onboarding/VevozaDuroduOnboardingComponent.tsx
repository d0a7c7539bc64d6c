/*
 * Runs onboarding as a horizontal strip of pages that slides one screen width to the left per
 * step. The step in state decides which pages are mounted, which one is shown and which permission
 * a press asks for. A press first waits for that request, then raises the step, starts the slide
 * and reports the opt-in page it arrives at.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { requestNotificationPermission } from '@/foundation/permissions/notifications';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { WelcomeScreenVideos, welcomeScreenPosters } from '@/foundation/theme/images/WelcomeScreenVideos';
import { isAndroid } from '@/foundation/utils/os';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { tracksInBackground } from '@/state/inStore/getPermissions';
import { OnboardingStepComponent } from './OnboardingStepComponent';
import { type OnboardingComponentProps, type OnboardingPage, OnboardingSteps } from './types';
import { useOnboardingController } from './useOnboardingController';

const SLIDE_DURATION = 350;
const { firstStep, secondStep, thirdStep, fourthStep } = keys.onboarding;

/** Android's store rules ask that tracking in the background is spelled out. */
function LocationDescription() {
  // The % in the text marks where the bold part goes: "A%B" gives start "A" and end "B". A
  // translation may hold just one, as the text after a second would be dropped. Without a % the
  // end is undefined, which React renders as nothing.
  const [start, end] = string(thirdStep.description).split('%');
  return (
    <>
      {start}
      {isAndroid && tracksInBackground ? <Text style={styles.bold}>{string(thirdStep.bold)}</Text> : null}
      {end}
    </>
  );
}

/**
 * The order must match OnboardingSteps, because a page's index serves as its step. Being a
 * function, it looks the strings up on render and not once when the module loads.
 */
const getPages = (): OnboardingPage[] => [
  {
    showInitialLogo: true,
    video: WelcomeScreenVideos.welcome,
    image: welcomeScreenPosters.welcome,
    title: string(firstStep.title),
    description: string(firstStep.description),
  },
  {
    video: WelcomeScreenVideos.notifications,
    image: welcomeScreenPosters.notifications,
    title: string(secondStep.title),
    dtActionName: string(keys.dtCustomActions.onboardingNotifcation),
    description: string(secondStep.description),
  },
  {
    video: WelcomeScreenVideos.geolocation,
    image: welcomeScreenPosters.geolocation,
    title: string(thirdStep.title),
    description: <LocationDescription />,
  },
  {
    showBenefitsCarousel: true,
    image: assetsImages.welcomeBackgroundFourth,
    title: string(fourthStep.title),
    description: string(fourthStep.description),
  },
];

/**
 * The action stays open while the request is pending, so its recorded time includes the wait for
 * an answer.
 */
async function monitored(name: string, request: () => Promise<void>): Promise<void> {
  const action = Dynatrace.enterManualAction(name);
  await request();
  action.leaveAction();
}

/** Four pages: welcome, notifications, location and account. Only their buttons turn them. */
export function VevozaDuroduOnboardingComponent({
  currentScreenRoutePath,
  handleNavTo,
}: OnboardingComponentProps) {
  const { requestLocationPermission, reportOptIn } = useOnboardingController(currentScreenRoutePath);
  const [step, setStep] = useState(OnboardingSteps.first);
  const translateX = useAnimatedValue(0);

  async function navigateToNextStep() {
    if (step === OnboardingSteps.second)
      await monitored('Onboarding Notification', requestNotificationPermission);
    // Without the in-store feature the location page still appears, but its button moves on
    // without asking.
    if (step === OnboardingSteps.third && featureEnabled(Features.IN_STORE_EXPERIENCE)) {
      await monitored(string(keys.dtCustomActions.onboardingLocation), requestLocationPermission);
    }

    // Needs no upper bound: the fourth page has no button that calls this function.
    const next = step + 1;
    setStep(next);
    // On a screen 390 wide, going from the second page to the third makes next 2 and slides the
    // strip to -780.
    Animated.timing(translateX, {
      toValue: -next * SCREEN_WIDTH,
      duration: SLIDE_DURATION,
      useNativeDriver: true,
    }).start();
    // The second name is the page just left. Arriving at the fourth page reports nothing.
    if (next === OnboardingSteps.second) reportOptIn('notificationsoptin', 'welcomeoptin');
    if (next === OnboardingSteps.third) reportOptIn('locationoptin', 'notificationsoptin');
  }

  // A page is mounted when its step is reached, which is what makes its entrance play at the right
  // moment. Step 1 keeps pages 0 and 1. Passed pages must stay, because the strip's offset counts
  // their widths.
  const pagesSoFar = getPages().slice(0, step + 1);
  return (
    <View style={styles.pager}>
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        {pagesSoFar.map((page, index) => (
          <OnboardingStepComponent
            key={OnboardingSteps[index]}
            {...page}
            showSteps
            currentStep={index}
            isShown={index === step}
            onNextStep={navigateToNextStep}
            handleNavTo={handleNavTo}
          />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * The strip is as wide as its pages together and may outgrow the pager, which clips whatever lies
 * beside the current page.
 */
const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row', alignSelf: 'flex-start' },
  bold: { fontFamily: fontTextMedium },
});
