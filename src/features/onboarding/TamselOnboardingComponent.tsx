/*
 * Shows onboarding as a single page and asks for the permissions on top of it. The page is given
 * the fourth step, so it offers the final choices and marks onboarding as done as soon as it is
 * mounted. Meanwhile a timer started on mount runs the requests and then reports both opt-in
 * pages.
 */
import { useEffect } from 'react';
import { SPLASH_DURATION } from '@/components/SplashLottie/SplashLottie';
import { requestNotificationPermission } from '@/foundation/permissions/notifications';
import { checkAndAskForIOSTracking } from '@/foundation/permissions/tracking';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { WelcomeScreenVideos, welcomeScreenPosters } from '@/foundation/theme/images/WelcomeScreenVideos';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { OnboardingStepComponent } from './OnboardingStepComponent';
import { type OnboardingComponentProps, OnboardingSteps } from './types';
import { useOnboardingController } from './useOnboardingController';

const PERMISSIONS_DELAY = SPLASH_DURATION - 300;

/** One page, over which the system asks for the permissions one after the other. */
export function TamselOnboardingComponent({ currentScreenRoutePath, handleNavTo }: OnboardingComponentProps) {
  const { requestLocationPermission, reportOptIn } = useOnboardingController(currentScreenRoutePath);

  // The location request must finish before the one for notifications starts, or two system
  // prompts could compete. The reports follow both, and name no previous page because there is
  // only this one.
  const askForPermissions = useEffectEvent(async () => {
    checkAndAskForIOSTracking();
    await requestLocationPermission();
    await requestNotificationPermission();
    reportOptIn('locationoptin');
    reportOptIn('notificationsoptin');
  });

  // The empty dependency list sets one timer per mount, so new props do not ask again.
  useEffect(() => {
    // Not cancelled with the page: a shopper who is quick to go on must be asked all the same.
    setTimeout(() => askForPermissions(), PERMISSIONS_DELAY);
  }, []);

  return (
    <OnboardingStepComponent
      isShown
      skipContentAnimation
      currentStep={OnboardingSteps.fourth}
      video={WelcomeScreenVideos.welcome}
      image={welcomeScreenPosters.welcome}
      logo={assetsImages.tamselLogo}
      logoSub={assetsImages.tamselLogoText}
      handleNavTo={handleNavTo}
    />
  );
}
