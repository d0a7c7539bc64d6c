/*
 * Holds what the shopper presses in the delivery step and derives the rest on each render. The
 * choice is looked up among the options now offered, and the resulting selection decides whether
 * saving is offered and whether the courier limit is passed. Saving hands that same selection to
 * the flow's actions.
 */
import { useState } from 'react';
import { reportSelectedDelivery } from '@/analytics/monitoring/reporters';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { reportFailure } from '@/foundation/errors/reportFailure';
import type { CheckoutFlow } from '@/screens/Checkout/flow/useCheckoutFlow';
import type { CheckoutDeliverySelection } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getCartTotal } from '@/state/selectors/cart';
import { isCompleteDelivery, isOverCourierLimit, isSameDayKind } from './deliveryRules';

/** The delivery step's choice until it is saved, and whether it can be. */
export function useCheckoutDelivery(flow: CheckoutFlow) {
  const { savedDelivery, receivesMessages, actions } = flow;
  const { me: homeOptions, bopis } = flow.delivery.options;
  const cartTotal = useAppSelector(getCartTotal);
  const [pressed, setPressed] = useState<ShippingDelivery>();
  // A press here wins over the flow's choice, and that wins over the method saved earlier.
  const chosen = pressed ?? flow.chosenDelivery.me ?? flow.savedMethod;
  const [receiveMessages, setReceiveMessages] = useState(receivesMessages);

  // Matching by id takes the option from the current list, with its current price and date, and
  // not the older object that was pressed.
  const offered = homeOptions.find(({ id }) => id === chosen?.id);
  // A lone option needs no choosing.
  const me = homeOptions.length === 1 ? homeOptions[0] : offered;
  const selection: CheckoutDeliverySelection = { me, bopis };
  // The message opt-in counts as a change only for a courier method. With Standard chosen,
  // toggling it alone offers no save.
  const hasChanged =
    me?.id !== savedDelivery?.me?.id ||
    (me !== undefined && isSameDayKind(me) && receiveMessages !== receivesMessages);

  return {
    selection,
    /** The choice that another address or another day has ruled out. */
    lapsed: offered ? undefined : chosen,
    cartTotal,
    receiveMessages,
    offersSave:
      isCompleteDelivery(selection, flow.shippingAddressIsRequired) && (!savedDelivery || hasChanged),
    isOverLimit: isOverCourierLimit(selection, homeOptions, cartTotal),
    selectHomeOption: setPressed,
    toggleReceiveMessages: () => setReceiveMessages(!receiveMessages),
    // The selection is reported only once the save has resolved. A rejected save goes to
    // `reportFailure` instead.
    onSaveDelivery: () =>
      actions
        .handleSaveDelivery(selection, receiveMessages)
        .then(() => reportSelectedDelivery(selection), reportFailure),
  };
}
