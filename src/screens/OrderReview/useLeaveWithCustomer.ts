import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { TAB_ROOTS } from '@/foundation/destinations/tabs';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useComponentDidAppear, useComponentDidDisappear } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

/**
 * The confirmation is for the shopper who placed the order. Once it has been left and somebody else
 * is signed in, or nobody, it gives way to the root of its tab.
 */
export function useLeaveWithCustomer(componentId: string): void {
  const { customerIdFromProps, open } = useRouteData<OrderReviewRouteData>();
  const navigator = useNavigator();
  const customerId = useAppSelector(getCustomerId);
  const [ownTab] = useState(navigator.activeStack);
  const wasHidden = useRef(false);

  const isAnotherCustomer = customerId !== customerIdFromProps;

  function handleRedirectScreen() {
    const root = ownTab !== undefined && TAB_ROOTS[ownTab];
    if (wasHidden.current && isAnotherCustomer && root) void open?.(root);
  }

  useComponentDidDisappear(componentId, () => {
    wasHidden.current = true;
  });
  useComponentDidAppear(componentId, handleRedirectScreen);

  // From another tab the redirect would take the shopper away, so it waits for their return.
  const onCustomerChange = useEffectEvent((_customerId?: string) => {
    if (navigator.activeStack === ownTab) handleRedirectScreen();
  });
  useEffect(() => onCustomerChange(customerId), [customerId]);
}
