import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { FindStoreAvailableComponent } from './FindStoreAvailableComponent';

export function FindStoreAvailable({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'available-items-in-store', 'cart');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.screenTitles.storeAvailable)}>
      <FindStoreAvailableComponent />
    </ScreenWrapper>
  );
}
