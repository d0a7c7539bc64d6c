/*
 * Shows `PickUpFinder` as a screen of its own and registers its appearances for analytics under
 * 'pdp-find-store' and 'stores'.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { PickUpFinder } from '@/features/stores/finder/PickUpFinder';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function PDPFindStore({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'pdp-find-store', 'stores');

  return <PickUpFinder componentId={componentId} />;
}
