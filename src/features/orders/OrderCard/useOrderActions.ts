/*
 * Decides which buttons an order card gets and what a press on each does. Viewing the order comes
 * first, followed by at most one service: a return, tracking or the live chat. The choice depends
 * on the selected delivery tab as well as on the order.
 */
import { ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { getReturnSearch, handleExchangeReturnOrder } from '@/features/orders/handleExchangeReturnOrder';
import { handleLiveChat, offersLiveChat } from '@/features/orders/liveChat';
import { toOrderSummary } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { linking } from '@/platform/linking/linking';
import type { useOrderDelivery } from './useOrderDelivery';

/**
 * The id is also the key of the button's text under accountOrders, so a new id needs a text of the
 * same name.
 */
interface OrderAction {
  id: 'viewOrder' | 'trackOrder' | 'liveChat' | 'returnOrder';
  text: string;
  handleOnPress: () => unknown;
}

/** What the selected tab holds. */
export type ShownDelivery = Pick<ReturnType<typeof useOrderDelivery>, 'showingBopis' | 'status'>;

/**
 * Takes the first entry that has a URL and skips those without one.
 */
export const getTrackingURL = ({ orderTrackingDetails }: OrderSummary) =>
  orderTrackingDetails?.find(({ trackingUrl }) => trackingUrl)?.trackingUrl;

/** The one or two buttons of an order card. */
export function useOrderActions(
  order: OrderSummary,
  { showingBopis, status, offersReturn = false }: ShownDelivery & { offersReturn?: boolean },
): OrderAction[] {
  const navigator = useNavigator();
  const trackingURL = getTrackingURL(order);

  const action = (id: OrderAction['id'], handleOnPress: () => unknown): OrderAction => ({
    id,
    text: string(keys.account.accountOrders[id]),
    handleOnPress,
  });
  const viewOrder = () => navigator.open(...toOrderSummary(order));

  // Without a search for the return, a press does nothing.
  function returnOrder() {
    const search = getReturnSearch(order.selectedOrder);
    return search && handleExchangeReturnOrder(navigator, search);
  }

  // Pick-up is decided first, so a tracking URL plays no part there. For other deliveries, an
  // order without a status gets no service at all, not even the chat.
  function serviceActions(): OrderAction[] {
    const chat = offersLiveChat() ? [action('liveChat', handleLiveChat)] : [];
    if (showingBopis) {
      const isPickedUp = status === ORDER_STATUSES.SHIPPED;
      return offersReturn && isPickedUp ? [action('returnOrder', returnOrder)] : chat;
    }
    if (!order.orderStatus) return [];
    // If the tracking page cannot be opened, the order's own page opens instead.
    return trackingURL ? [action('trackOrder', () => linking.openURL(trackingURL).catch(viewOrder))] : chat;
  }

  return [action('viewOrder', viewOrder), ...serviceActions()];
}
