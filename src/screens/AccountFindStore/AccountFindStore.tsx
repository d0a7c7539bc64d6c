/*
 * Presents the store finder form above a carousel of stores within the common screen frame. The
 * form and the carousel get no data from here, so the screen only sets the title, the scrolling
 * and the analytics.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { StoresCarousel } from '@/features/engagement/StoresCarousel';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { FindStoreFormComponent } from '@/features/stores/finder/FindStoreFormComponent';
import { finderScrollProps } from '@/features/stores/finder/finderScrollProps';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

/** The second brand's store locator. */
export function AccountFindStore({ componentId }: ScreenProps) {
  // Reports under the 'stores' section, not 'account', even though the screen sits among the
  // account ones.
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'shop-find-store', 'stores');

  // The scroll settings come from the finder feature, so they stay with the form they serve.
  return (
    <ScreenWrapper
      skipLoader
      componentId={componentId}
      screenTitle={string(keys.screenTitles.storesFind)}
      scrollViewProps={finderScrollProps}
    >
      <FindStoreFormComponent hideViewAll />
      <StoresCarousel />
    </ScreenWrapper>
  );
}
