/*
 * Puts the shop's front page into the common screen frame, with a logo in place of the title and
 * no back button. It also records the visit to the screen, while loading and showing the
 * categories is left to RootCategoryComponent.
 */
import { Image, StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { ACTIONS_ROOM } from '@/features/shell/TopBar/HeaderComponent';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { RootCategoryComponent } from './RootCategoryComponent';

/**
 * Defined outside the component, this stays the same function from one render to the next.
 */
const renderLogo = () => (
  <Image
    accessible
    role="img"
    aria-label={string(keys.screenTitles.vevozaDurodu)}
    source={assetsImages.qmLogo}
    resizeMode="contain"
    style={styles.logo}
  />
);

export function Shop({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'shop-category', 'category');

  return (
    <ScreenWrapper
      componentId={componentId}
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      headerComponentProps={{ hideBackButton: true, customTitle: renderLogo }}
    >
      <RootCategoryComponent componentId={componentId} />
    </ScreenWrapper>
  );
}

/**
 * The logo is centred between the header's actions, so room is taken off on both sides: were
 * ACTIONS_ROOM 90, a screen 320 wide would leave 140 and not 156.
 */
const styles = StyleSheet.create({
  logo: { width: Math.min(156, SCREEN_WIDTH - 2 * ACTIONS_ROOM), height: 12 },
});
