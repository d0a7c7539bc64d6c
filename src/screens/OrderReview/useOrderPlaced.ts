/*
 * Does what has to follow a purchase, at three different moments. Building the screen refreshes
 * the bag and the orders, staying in view long enough forgets the sent order, and each appearance
 * logs a view. The ref isReported, which starts from wasShown, tells a first appearance from a
 * repeated one. Failures of the requests and of the stored notes are recorded and do not stop the
 * rest.
 */
import { useEffect, useRef } from 'react';
import { afLogPurchase } from '@/analytics/attribution/AfLogEvents';
import { orderConfirmationScreenViewEvent } from '@/analytics/events/orders';
import { reportOrderConfirmation } from '@/analytics/monitoring/reporters';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { forgetSentOrder, noteShownOrder } from '@/commerce/orders/sentOrders';
import { READING_TIME } from '@/foundation/constants/timing';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { whileInFront } from '@/platform/appState/whileInFront';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { fetchOrders } from '@/state/account/orders';
import { cartActions } from '@/state/cart/cartActions';
import { fetchCart } from '@/state/cart/fetchCart';
import { useAppStore } from '@/state/hooks';
import { getCustomerId, getCustomerNumber } from '@/state/selectors/account';

/** Starts a new bag, reloads a member's orders and reports the purchase. Every showing counts as a view, only the first as a purchase. */
export function useOrderPlaced(
  componentId: string,
  { order, productDetails = [], wasShown = false }: Partial<OrderReviewRouteData>,
): void {
  const { dispatch, getState } = useAppStore();
  const routePath = useRoutePath();
  const isReported = useRef(wasShown);

  // The order of steps matters. The bag is marked as ordered before it is fetched again, and the
  // fetch happens even when there is no order. A guest has no customer number, so no orders are
  // loaded. An order that was shown before still refreshes both, but is not reported again.
  const onBuilt = useEffectEvent(() => {
    if (order) dispatch({ type: cartActions.ordered, value: order.basketId });
    fetchCart(dispatch).catch(recordFailure);
    if (!order) return;
    const customerNumber = getCustomerNumber(getState());
    if (customerNumber) fetchOrders(dispatch, customerNumber).catch(recordFailure);
    if (wasShown) return;
    reportOrderConfirmation(order);
    MonetateSingleton.getInstance().reportAddPurchaseRows(order, productDetails);
  });
  useEffect(() => onBuilt(), []);

  // A tap that was meant for the screen before, or the app's end, can take it away at once. Then it shows again.
  useWhileInView(order?.basketId, () =>
    whileInFront(() => {
      // The cleanup cancels a timer that has not run out, so leaving early keeps the note of the
      // sent order. Coming back starts the full reading time again.
      const timer = setTimeout(
        () => forgetSentOrder(order?.basketId ?? '').catch(recordFailure),
        READING_TIME,
      );
      return () => clearTimeout(timer);
    }),
  );

  useComponentDidAppear(componentId, () => {
    if (!order) return;
    // Read before it is set on the next line, otherwise the first appearance would already count
    // as a repeat.
    const isRepeatView = isReported.current;
    isReported.current = true;
    if (order.basketId && !isRepeatView) noteShownOrder(order.basketId).catch(recordFailure);

    void orderConfirmationScreenViewEvent(
      order,
      productDetails,
      routePath,
      previousRoute.value,
      getCustomerId(getState()),
      isRepeatView,
    );
    // Set after the view event has received the old value. The other way round, the event would
    // name this screen as the one before it.
    previousRoute.value = routePath;
    if (!isRepeatView) afLogPurchase(order, productDetails);
  });
}
