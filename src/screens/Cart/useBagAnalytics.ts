/*
 * Reports a screen view each time the bag appears, and a cart action when a basket id first
 * arrives or changes. Both read the cart from the store at that moment, so changes to its lines
 * alone trigger no report.
 */
import { useEffect } from 'react';
import { cartScreenViewEvent } from '@/analytics/events/bag';
import { reportCartAction } from '@/analytics/monitoring/reporters';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getCart, getCartId } from '@/state/selectors/cart';

export function useBagAnalytics(componentId: string): void {
  const { getState } = useAppStore();
  const routePath = useRoutePath() ?? '';
  const cartId = useAppSelector(getCartId);

  useComponentDidAppear(componentId, () => {
    // The event needs the route the shopper came from, so it has to go before the next line
    // overwrites that.
    void cartScreenViewEvent(getCart(getState()), routePath, previousRoute.value, getCustomerId(getState()));
    previousRoute.value = routePath;
  });

  useEffect(() => {
    // The new, empty basket that follows an order is not one that the shopper came to look at.
    if (cartId && !previousRoute.value?.includes('order'))
      reportCartAction(undefined, getCart(getState()), true);
  }, [cartId, getState]);
}
