/*
 * Shows the bag items that a store has, taken whole from the route's data and not fetched here.
 * Without that data it falls back to the not-found page, still having registered the appearance
 * listener, because hooks must run before the early return.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { NotFound } from '@/features/shell/NotFound';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { FindStoreAvailableRouteData } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { FindStoreAvailableComponent } from './FindStoreAvailableComponent';

export function FindStoreAvailable({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'available-items-in-store', 'cart');
  const { products } = useRouteData<FindStoreAvailableRouteData>();

  // A link can name this route, but cannot bring a store's items.
  if (!products) return <NotFound componentId={componentId} />;
  // An empty array is truthy, so it passes the check above and gives a page with an empty list.
  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.screenTitles.storeAvailable)}>
      <FindStoreAvailableComponent products={products} />
    </ScreenWrapper>
  );
}
