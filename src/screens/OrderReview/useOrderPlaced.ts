import { useEffect, useRef } from 'react';
import { afLogPurchase } from '@/analytics/attribution/AfLogEvents';
import { orderConfirmationScreenViewEvent } from '@/analytics/events/orders';
import { reportOrderConfirmation } from '@/analytics/monitoring/reporters';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { forgetSentOrder } from '@/commerce/orders/sentOrders';
import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedProduct } from '@/commerce/records/product';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { appState } from '@/platform/appState/appState';
import { useReturn } from '@/platform/appState/useReturn';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { fetchOrders } from '@/state/account/orders';
import { cartActions } from '@/state/cart/cartActions';
import { fetchCart } from '@/state/cart/fetchCart';
import { useAppStore } from '@/state/hooks';
import { getCustomerId, getCustomerNumber } from '@/state/selectors/account';

/** Starts a new bag, reloads a member's orders and reports the purchase. Every showing counts as a view, only the first as a purchase. */
export function useOrderPlaced(
  componentId: string,
  order: PlacedOrder | undefined,
  productDetails: NormalizedProduct[] = [],
): void {
  const { dispatch, getState } = useAppStore();
  const routePath = useRoutePath();
  const wasShown = useRef(false);

  const onBuilt = useEffectEvent(() => {
    if (order) dispatch({ type: cartActions.ordered, value: order.basketId });
    fetchCart(dispatch).catch(recordFailure);
    if (!order) return;
    const customerNumber = getCustomerNumber(getState());
    if (customerNumber) fetchOrders(dispatch, customerNumber).catch(recordFailure);
    reportOrderConfirmation(order);
    MonetateSingleton.getInstance().reportAddPurchaseRows(order, productDetails);
  });
  useEffect(() => onBuilt(), []);

  // The app may be quit before the shopper is back to see it.
  function noteSeen() {
    if (order?.basketId && appState.current() !== 'background')
      forgetSentOrder(order.basketId).catch(recordFailure);
  }
  useReturn(noteSeen);

  useComponentDidAppear(componentId, () => {
    if (!order) return;
    noteSeen();
    const isRepeatView = wasShown.current;
    wasShown.current = true;

    void orderConfirmationScreenViewEvent(
      order,
      productDetails,
      routePath,
      previousRoute.value,
      getCustomerId(getState()),
      isRepeatView,
    );
    previousRoute.value = routePath;
    if (!isRepeatView) afLogPurchase(order, productDetails);
  });
}
