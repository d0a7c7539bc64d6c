import { useState } from 'react';
import { reportSelectedDelivery } from '@/analytics/monitoring/reporters';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { reportFailure } from '@/foundation/errors/reportFailure';
import type { CheckoutDeliverySelection, PreselectedDelivery, SaveDelivery } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getCartTotal } from '@/state/selectors/cart';
import { exceedsSameDayLimit, isSameDayKind } from './deliveryRules';
import { type DeliveryOptions, type DeliveryQuery, useDeliveryOptions } from './useDeliveryOptions';

export interface DeliveryStepOptions extends DeliveryQuery {
  savedDelivery?: CheckoutDeliverySelection;
  preselectedDelivery?: PreselectedDelivery;
  handleSaveDelivery: SaveDelivery;
  handleSetPreselectedDelivery: (selection: CheckoutDeliverySelection) => void;
  handleReloadedDelivery: (homeOptions: ShippingDelivery[]) => void;
}

/** The delivery step's working choice, and whether it can be saved. */
export function useCheckoutDelivery(step: DeliveryStepOptions) {
  const { savedDelivery, preselectedDelivery, shippingAddressIsRequired } = step;
  const cartTotal = useAppSelector(getCartTotal);
  const [chosenId, setChosenId] = useState(savedDelivery?.me?.id);
  const [isEditMode, setEditMode] = useState(false);
  const [receiveMessages, setReceiveMessages] = useState(false);
  const [savedReceiveMessages, setSavedReceiveMessages] = useState(false);

  // Pick-up alone will not do for a bag that also has lines to ship.
  const isComplete = ({ me, bopis }: CheckoutDeliverySelection) =>
    Boolean(shippingAddressIsRequired ? me : bopis);

  const followOptions = (loaded: DeliveryOptions) => {
    step.handleReloadedDelivery(loaded.me);
    if (!preselectedDelivery) return;
    const matched = {
      me: loaded.me.find(({ id }) => id === preselectedDelivery.me?.id),
      bopis: loaded.bopis?.id === preselectedDelivery.bopis?.id ? loaded.bopis : undefined,
    };
    if (!isComplete(matched)) return;
    setChosenId(matched.me?.id);
    step.handleSetPreselectedDelivery(matched);
  };

  const { options, hasFailed, isLoading, loadAgain } = useDeliveryOptions(step, followOptions);
  const homeOptions = options.me;
  // A lone option needs no choosing, and a choice lapses when a new address rules it out.
  const selection: CheckoutDeliverySelection = {
    me: homeOptions.length === 1 ? homeOptions[0] : homeOptions.find(({ id }) => id === chosenId),
    bopis: options.bopis,
  };
  const isSameDay = selection.me !== undefined && isSameDayKind(selection.me);
  const hasChanged =
    selection.me?.id !== savedDelivery?.me?.id ||
    selection.bopis?.id !== savedDelivery?.bopis?.id ||
    (isSameDay && receiveMessages !== savedReceiveMessages);

  const onSaveDelivery = async () => {
    try {
      await step.handleSaveDelivery(selection, receiveMessages, homeOptions);
      setSavedReceiveMessages(receiveMessages);
      reportSelectedDelivery(selection);
    } catch (error) {
      reportFailure(error);
    }
    setEditMode(false);
  };

  return {
    isLoading,
    hasFailed,
    loadAgain,
    homeOptions,
    selection,
    cartTotal,
    isEditMode,
    receiveMessages,
    offersSave: isComplete(selection) && (!savedDelivery || (isEditMode && hasChanged)),
    isOverLimit: isSameDay && homeOptions.some((option) => exceedsSameDayLimit(option, cartTotal)),
    selectHomeOption: setChosenId,
    toggleEditMode: () => setEditMode(!isEditMode),
    toggleReceiveMessages: () => setReceiveMessages(!receiveMessages),
    onSaveDelivery,
  };
}
