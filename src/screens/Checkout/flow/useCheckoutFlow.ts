/*
 * Derives the open checkout step anew at each drawing, from what the shopper has done (the flow
 * state) and what the basket holds. The flow alone can't finish a step: an e-mail, an address or a
 * delivery that is missing from the basket opens its step again. Actions change the flow through
 * one merging setter. The steps build on each other: a finished first step makes the delivery
 * options due, and these decide whether the chosen delivery still counts.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { checkIsVGCAndDonationOnlyCart, checkShippingAddressIsRequired } from '@/commerce/cart/lines';
import { findHomeShipment } from '@/commerce/delivery/shippingMethods';
import type { OrderPart } from '@/commerce/orders/orderParts';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { isCompleteDelivery, isOverCourierLimit } from '@/screens/Checkout/delivery/deliveryRules';
import { useDeliveryOptions } from '@/screens/Checkout/delivery/useDeliveryOptions';
import { CheckoutSteps, type SaveAddress, type StepEdit } from '@/screens/Checkout/types';
import { preparePickUp } from '@/state/cart/pickUps';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getBopisStore } from '@/state/selectors/cart';
import { createFlowActions } from './createFlowActions';
import { continueFrom, type FlowState, getStartingState } from './flowState';
import { useAccountParts } from './useAccountParts';

/**
 * Keyed by the store, so another pick-up store has the shipment prepared again, while a basket
 * without one sends nothing.
 */
function usePickUpShipment() {
  const { dispatch } = useAppStore();
  const storeId = useAppSelector(getBopisStore);

  useQuery({
    queryKey: ['pickUpShipment', storeId],
    queryFn: storeId ? () => preparePickUp(dispatch).then(() => null) : skipToken,
    notifyOnChangeProps: [],
  });
}

/** Which step is open, as the shopper's word and the basket have it, and the ways to move on. */
export function useCheckoutFlow(cart: NormalizedCart | null) {
  const store = useAppStore();
  const routeData = useRouteData<CheckoutRouteData>();
  const [flow, setFlow] = useState(() => getStartingState(store.getState(), routeData));
  // Made once. Each change is worked out from the state current at that moment and merged into it,
  // so an action that ends late overwrites only the fields it names.
  const [actions] = useState(() =>
    createFlowActions(store, (change) =>
      setFlow((current): FlowState => ({ ...current, ...change(current) })),
    ),
  );
  // Set while drawing, so no step of the former visit is shown. Both outcomes of continueFrom
  // store the new routeData, which ends the repetition.
  if (flow.routeData !== routeData) setFlow(continueFrom(flow, store.getState(), routeData));
  usePickUpShipment();
  const accountParts = useAccountParts(flow.signedInHere);

  const start = useEffectEvent(() => {
    if (flow.shippingAddressPresetting) void actions.resendShippingAddress();
  });
  useEffect(() => start(), []);
  useEffect(() => void routeData.dynatraceAction?.leaveAction(), [routeData]);

  const shippingAddressIsRequired = checkShippingAddressIsRequired(cart?.items);
  const skipDeliveryStep = checkIsVGCAndDonationOnlyCart(cart?.items);
  const home = findHomeShipment(cart?.shipments);
  const address = home?.address?.address1 ? home.address : undefined;
  const email = cart?.customerInfo?.email;
  // A basket that needs no shipping address passes with an e-mail alone. While the address is
  // being sent again the step counts as unfinished, though the basket has both.
  const isFirstStepDone =
    flow.reachedStep !== CheckoutSteps.first &&
    !flow.shippingAddressPresetting &&
    Boolean(email && (address || !shippingAddressIsRequired));

  const delivery = useDeliveryOptions({
    cart,
    shippingAddressIsRequired,
    isDue: isFirstStepDone && !skipDeliveryStep,
  });
  const { options } = delivery;
  // What the basket came with is no choice of this visit.
  const methodId = flow.reachedStep === CheckoutSteps.third ? home?.shippingMethod?.id : undefined;
  // A saved method that the options no longer contain gives no home delivery here.
  const chosenDelivery = { me: options.me.find(({ id }) => id === methodId), bopis: options.bopis };
  // Having reached the third step is not enough: a changed total or list of options can undo the
  // delivery.
  const isDeliveryDone =
    isFirstStepDone &&
    flow.reachedStep === CheckoutSteps.third &&
    isCompleteDelivery(chosenDelivery, shippingAddressIsRequired) &&
    !isOverCourierLimit(chosenDelivery, options.me, cart?.total);

  function getCurrentStep() {
    if (!isFirstStepDone) return CheckoutSteps.first;
    return skipDeliveryStep || isDeliveryDone ? CheckoutSteps.third : CheckoutSteps.second;
  }
  const currentStep = getCurrentStep();

  // Only a finished step is edited: another one is open anyway.
  const editedStep = (flow.editedStep ?? currentStep) < currentStep ? flow.editedStep : undefined;

  /** One step is changed at a time. */
  function getEdit(step: CheckoutSteps): StepEdit | undefined {
    // With the third step current and the first being edited, only the first gets an edit; the
    // second gets none until that is closed. With nothing edited, both get one.
    if (step >= currentStep || (editedStep ?? step) !== step) return undefined;
    const isOpen = editedStep === step;
    return { isOpen, toggle: () => (isOpen ? actions.closeEdit(step) : actions.openEdit(step)) };
  }

  function getOpenEdit(): OrderPart | undefined {
    if (editedStep === CheckoutSteps.second) return 'delivery';
    return editedStep === undefined ? undefined : shippingAddressIsRequired ? 'address' : 'email';
  }

  const handleSaveAddress: SaveAddress = async (...address) => {
    await actions.handleSaveAddress(...address);
    // An address that is saved again, unchanged, asks again for what failed.
    if (delivery.hasFailed) void delivery.loadAgain();
  };

  // The spread flow carries editedStep as it was set; openStep rests on the one checked against
  // the current step.
  return {
    ...flow,
    ...accountParts,
    actions,
    currentStep,
    openStep: editedStep ?? currentStep,
    getEdit,
    openEdit: getOpenEdit(),
    handleSaveAddress,
    shippingAddressIsRequired,
    skipDeliveryStep,
    savedAddress: isFirstStepDone ? address : undefined,
    savedEmail: isFirstStepDone ? email : undefined,
    delivery,
    chosenDelivery,
    savedDelivery: isDeliveryDone ? chosenDelivery : undefined,
  };
}

export type CheckoutFlow = ReturnType<typeof useCheckoutFlow>;
