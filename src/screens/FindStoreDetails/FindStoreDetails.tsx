/*
 * Frames the store's details as a full screen with a light blue bar, and reports each appearance
 * to analytics under the current route path. The wrapper's own scrolling and safe-area inset are
 * switched off, so whatever is needed of either has to come from the component inside.
 */
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { palette } from '@/foundation/theme/palette';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { FindStoreDetailedComponent } from './FindStoreDetailedComponent';

export function FindStoreDetails({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'Stores-Details', 'stores');

  return (
    <ScreenWrapper
      fullScreen
      scroll={false}
      needInSafeArea={false}
      componentId={componentId}
      headerComponentProps={{ containerStyles: styles.bar }}
    >
      <FindStoreDetailedComponent />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: palette.lightBlue } });
