import { useState } from 'react';
import { SplashLottie } from '@/components/SplashLottie/SplashLottie';
import { useFtue } from '@/features/onboarding/useFtue';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { Deferred } from '@/qvcomponents/Deferred';
import { useAppSelector } from '@/state/hooks';
import { getGeofence } from '@/state/selectors/inStore';
import { FeedComponent } from './FeedComponent';
import { RefineButton } from './RefineButton';

/** Tamsel's first tab. It opens under the brand's splash, while its stories load. */
export function FeedScreen({ componentId }: ScreenProps) {
  const [showsSplash, setShowsSplash] = useState(true);
  useFtue(componentId, useAppSelector(getGeofence));

  const endSplash = () => {
    setShowsSplash(false);
    Navigation.mergeOptions(componentId, { bottomTabs: { visible: true } });
  };

  return (
    <>
      <ScreenWrapper
        componentId={componentId}
        fullScreen
        skipLoader
        scroll={false}
        needInSafeArea={false}
        headerComponentProps={{ hideBackButton: true }}
      >
        <FeedComponent />
        <Deferred>
          <RefineButton />
        </Deferred>
      </ScreenWrapper>
      {showsSplash ? <SplashLottie onAnimationFinish={endSplash} /> : null}
    </>
  );
}
