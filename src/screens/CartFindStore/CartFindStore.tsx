/*
 * Shows the pick-up finder as a screen of the cart, and has its appearances reported under the
 * route path with the names 'cart-store' and 'cart'.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { PickUpFinder } from '@/features/stores/finder/PickUpFinder';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function CartFindStore({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'cart-store', 'cart');

  return <PickUpFinder componentId={componentId} />;
}
