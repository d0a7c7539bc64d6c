import { useLayoutEffect, useState } from 'react';
import { SplashLottie } from '@/components/SplashLottie/SplashLottie';
import { Navigation } from '@/platform/navigation/Navigation';
import { playsIntro } from '@/platform/splashScreen/playsIntro';

/**
 * Covers the tab and its bar while the content loads. It is not a modal, which onboarding and the screen of a
 * launch link would have to wait for.
 */
export function ForYouSplash({ componentId }: { componentId: string }) {
  const [isShown, setIsShown] = useState(playsIntro);

  useLayoutEffect(() => {
    Navigation.mergeOptions(componentId, { bottomTabs: { visible: !isShown } });
  }, [componentId, isShown]);

  return isShown ? <SplashLottie forYou onAnimationFinish={() => setIsShown(false)} /> : null;
}
