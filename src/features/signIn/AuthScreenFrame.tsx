/*
 * Sets a full-screen ScreenWrapper on the backdrop and links its bar to its scrolling. One hook
 * supplies both ends of that link: a scroll handler for the scroll view, and animated values for
 * the bar's background and title. The wrapper's own background is made transparent, or it would
 * hide the picture.
 */
import type { ReactNode } from 'react';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { AuthBackground } from './AuthBackground';
import { useLeaveOnceSignedIn } from './flow/useLeaveOnceSignedIn';
import { SignInAndCreateAccountStyles as styles } from './SignInAndCreateAccountStyles';

interface AuthScreenFrameProps {
  componentId: string;
  title: string;
  children: ReactNode;
}

/** The backdrop and the fading top bar of the sign-in and create-account screens. */
export function AuthScreenFrame({ componentId, title, children }: AuthScreenFrameProps) {
  const topBarHeight = useTopBarHeight();
  useLeaveOnceSignedIn();
  // The handler has to be passed on to the scroll view below, as the title's opacity follows the
  // events it receives.
  const { handleScrollContent, customTopBarBg, headerOpacity } = useHeaderOpacityAnimation(useRoutePath());

  // With the safe area off and the bar floating, the content would start beneath both. The top
  // padding, status bar plus top bar, puts its first line below them at rest and still lets it
  // scroll under the bar.
  return (
    <AuthBackground>
      <ScreenWrapper
        componentId={componentId}
        screenTitle={title}
        fullScreen
        skipLoader
        needInSafeArea={false}
        style={styles.screenTransparentBackground}
        scrollViewProps={{
          onScroll: handleScrollContent,
          contentContainerStyle: [styles.screenInnerContent, { paddingTop: topBarHeight + TOP_BAR_HEIGHT }],
        }}
        headerComponentProps={{
          hideRightActions: true,
          titleStyles: styles.screenTitle,
          animatedStyles: { backgroundColor: customTopBarBg },
          animatedTextStyles: { opacity: headerOpacity },
        }}
      >
        {children}
      </ScreenWrapper>
    </AuthBackground>
  );
}
