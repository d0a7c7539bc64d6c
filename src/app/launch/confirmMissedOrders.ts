import { screens } from '@/app/routes/screens';
import { hasFailed } from '@/commerce/orders/matchOrder';
import { forgetSentOrder, getSentOrders } from '@/commerce/orders/sentOrders';
import type { PlacedOrder } from '@/commerce/records/order';
import { openOrderReview } from '@/features/payment/openOrderReview';
import { toCart, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { withinSession } from '@/framework/session/session';
import { appState } from '@/platform/appState/appState';
import { onReturn } from '@/platform/appState/onReturn';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { findUnconfirmedOrder } from '@/state/cart/placeApprovedOrder';
import { getCustomerId } from '@/state/selectors/account';
import { getCart, getCartId } from '@/state/selectors/cart';
import { getNetworkStatus } from '@/state/selectors/global';

/**
 * An app that is quit during an order, or loses the connection, never sees the answer. This opens the confirmation,
 * or the empty bag would have the shopper order again. It waits while they check out another bag, or read of its order.
 */
export function confirmMissedOrders(
  { getState, subscribe }: AppStore,
  { history }: Pick<RunningApp['router'], 'history'>,
): void {
  function mayShow(basketId?: string): boolean {
    const cart = getCart(getState());
    const isOtherBag = cart?.id !== basketId && cart?.items.length !== 0;
    const paths = history.stacks.flatMap(({ children }) => children.map(({ pathname }) => pathname));
    const isCheckingOut = paths.some((path) => path.startsWith('/cart/checkout'));
    const isReading = history.location.pathname === '/cart/order-review';
    return !(isOtherBag && isCheckingOut) && !isReading && !Navigation.mustBeFinished();
  }

  async function find() {
    const order = await findUnconfirmedOrder(mayShow);
    // The confirmation's code too, or the shopper may be somewhere else by the time it opens.
    if (order) await (hasFailed(order) ? screens.OrderNotPlaced() : screens.OrderReview());
    return order;
  }

  async function tellFailure({ basketId = '' }: PlacedOrder) {
    // It is asked for again at the return.
    if (appState.current() === 'background') return;
    await forgetSentOrder(basketId);
    await history.open(...toCart());
    await history.open(...toOrderNotPlaced({ isBagLost: true }));
  }

  async function confirm() {
    if (!getNetworkStatus(getState()) || !getCartId(getState())) return;
    const order = await withinSession(find());
    if (!order || !mayShow(order.basketId)) return;
    if (hasFailed(order)) return tellFailure(order);
    const sent = (await getSentOrders()).find(({ basketId }) => basketId === order.basketId);
    await openOrderReview(history, {
      order,
      productDetails: [],
      customerIdFromProps: getCustomerId(getState()),
      wasShown: sent?.wasShown,
    });
  }

  const ask = () => void confirm().catch(recordFailure);
  let asked = '';
  function askOnChange() {
    const cartId = getNetworkStatus(getState()) && getCartId(getState());
    const situation = cartId ? `${cartId} ${mayShow()}` : '';
    if (situation === asked) return;
    asked = situation;
    ask();
  }
  onReturn(ask);
  subscribe(askOnChange);
  Navigation.addListener('layoutChanged', askOnChange);
}
