/*
 * Puts the feed on its tab, beneath the splash and inside a host that can show another screen over
 * it. `ForYou` holds the one piece of state, whether the page is covered, and turns it into an
 * eased opacity. It also starts onboarding and the style quiz request, while `Page` supplies the
 * wrapper and its top bar.
 */
import { useState } from 'react';
import { UnderSplash } from '@/components/SplashLottie/UnderSplash';
import { QMChangeAppIconController } from '@/features/appIcon/QMChangeAppIconController';
import { AnimatedScreenHost } from '@/features/engagement/AnimatedScreen/AnimatedScreenHost';
import { useFtue } from '@/features/onboarding/useFtue';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useStyleQuizRequest } from '@/features/styleQuiz/useStyleQuizRequest';
import { AnimationDuration } from '@/foundation/constants/timing';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { getGeofence } from '@/state/selectors/inStore';
import { ForYouComponent } from './ForYouComponent';
import { getIsPageDark } from './selectors';

function Page({ componentId }: ScreenProps) {
  // Read here and not in `ForYou`, so that a change between pale and dark draws the wrapper anew
  // without the splash and the host around it.
  const inverseTopBar = useAppSelectorInView(getIsPageDark);
  return (
    <ScreenWrapper
      componentId={componentId}
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      headerComponentProps={{ hideBackButton: true, inverseTopBar }}
    >
      <ForYouComponent />
    </ScreenWrapper>
  );
}

/** The main brand's first tab. Its cards open their products over it. */
export function ForYou({ componentId }: ScreenProps) {
  // What the host reports as visible is the screen on top, hence the setter's different name: true
  // means that this page is covered and fades to 0.
  const [isCovered, setIsCovered] = useState(false);
  // The page is faded and stays mounted, so the feed is still there when the cover goes.
  const opacity = useEasedValue(isCovered ? 0 : 1, { duration: AnimationDuration.Medium });
  useFtue(componentId, useAppSelector(getGeofence));
  useStyleQuizRequest();

  return (
    <>
      <UnderSplash forYou componentId={componentId}>
        <AnimatedScreenHost
          componentId={componentId}
          setScreenVisible={setIsCovered}
          enableBottomTabSelectListener
          style={{ opacity }}
        >
          <Page componentId={componentId} />
        </AnimatedScreenHost>
      </UnderSplash>
      {featureEnabled(Features.APP_ICONS) ? <QMChangeAppIconController /> : null}
    </>
  );
}
