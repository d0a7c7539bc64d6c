import { useRef } from 'react';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { TAB_ROOTS } from '@/foundation/destinations/tabs';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useComponentDidAppear, useComponentDidDisappear } from '@/platform/navigation/hooks';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

/**
 * The confirmation is for the shopper who placed the order. Whoever comes back to it as somebody else is led to the root of
 * its tab. Until then it lies under what they are doing, and leaves that alone.
 */
export function useLeaveWithCustomer(componentId: string): void {
  const { customerIdFromProps, open } = useRouteData<OrderReviewRouteData>();
  const navigator = useNavigator();
  const { getState } = useAppStore();
  const wasHidden = useRef(false);

  useComponentDidDisappear(componentId, () => {
    wasHidden.current = true;
  });
  useComponentDidAppear(componentId, () => {
    const { activeStack } = navigator;
    const root = activeStack !== undefined && TAB_ROOTS[activeStack];
    if (wasHidden.current && getCustomerId(getState()) !== customerIdFromProps && root) void open?.(root);
  });
}
