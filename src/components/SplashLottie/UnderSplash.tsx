import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { useIsWithoutBottomTabs } from '@/platform/navigation/hooks';
import { Navigation } from '@/platform/navigation/Navigation';
import { SplashLottie } from './SplashLottie';

const UnderSplashContext = createContext(false);

/** Whether the brand's intro still covers the caller, so that nobody sees it move. */
export const useIsUnderSplash = (): boolean => useContext(UnderSplashContext);

interface Props {
  componentId: string;
  forYou?: boolean;
}

/**
 * The first tab's page, whose content loads under the brand's intro. That is not a modal, which onboarding and the screen of
 * a launch link would have to wait for. The route hides the tabs until it has been played: the next shopper, for whom the page
 * starts afresh, sees none.
 */
export function UnderSplash({ componentId, forYou, children }: PropsWithChildren<Props>) {
  const isDue = useIsWithoutBottomTabs(componentId);
  const [splash, setSplash] = useState<'covers' | 'fades' | 'gone'>(isDue ? 'covers' : 'gone');
  const end = () => {
    setSplash('gone');
    Navigation.mergeOptions(componentId, { bottomTabs: { visible: true } });
  };
  return (
    <>
      <UnderSplashContext value={splash === 'covers'}>{children}</UnderSplashContext>
      {splash === 'gone' ? null : (
        <SplashLottie forYou={forYou} onFade={() => setSplash('fades')} onAnimationFinish={end} />
      )}
    </>
  );
}
