/*
 * Puts the Discover feeds in a full-screen shell that neither scrolls nor keeps to the safe area;
 * the space below the top bar is added by `DiscoverComponent` itself. The story host is outermost,
 * so the shell with its header lies inside it as well as the feeds.
 */
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { AnimatedScreenHost } from '@/features/engagement/AnimatedScreen/AnimatedScreenHost';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { palette } from '@/foundation/theme/palette';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { DiscoverComponent } from './DiscoverComponent';

export function Discover({ componentId }: ScreenProps) {
  // The path is read from the route on each render, while the page and section names are fixed.
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'discover', 'appcontent');

  return (
    <AnimatedScreenHost componentId={componentId} opensStories>
      <ScreenWrapper
        componentId={componentId}
        fullScreen
        scroll={false}
        needInSafeArea={false}
        style={styles.screen}
        headerComponentProps={{ hideBackButton: true, inverseTopBar: true }}
      >
        <DiscoverComponent />
      </ScreenWrapper>
    </AnimatedScreenHost>
  );
}

// The bars are white, and must show before any picture has loaded.
const styles = StyleSheet.create({ screen: { backgroundColor: palette.buttonPrimary } });
