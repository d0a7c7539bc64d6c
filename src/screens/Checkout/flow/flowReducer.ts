/*
 * Holds the checkout flow's state and the pure function that moves it from event to event. Saving
 * a step advances `currentStep`, and losing something that a later step rests on moves it back.
 * The small helpers below carry the shared rules: an address change drops the saved delivery, and
 * payment is left when the delivery is lost.
 */
import type { ShippingDelivery } from '@/commerce/records/shipment';
import {
  type CheckoutAddressValues,
  type CheckoutDeliverySelection,
  CheckoutSteps,
  type PreselectedDelivery,
} from '@/screens/Checkout/types';

export type ExpressPayment = 'payPal' | 'klarna';

export interface FlowState {
  currentStep: CheckoutSteps;
  /** Counts the times the flow has started over, so that the first step can start afresh with it. */
  round: number;
  savedAddress?: CheckoutAddressValues;
  /** Why the address was not saved. */
  error: string;
  /**
   * Kept apart from `error`, so closing the sheet leaves the message in place.
   */
  showsErrorSheet: boolean;
  accountAddressesLoading: boolean;
  /** The address found on the basket is being sent again. */
  shippingAddressPresetting: boolean;
  savedDelivery?: CheckoutDeliverySelection;
  /**
   * Cleared once a delivery is saved or an express payment has been matched.
   */
  preselectedDelivery?: PreselectedDelivery;
  checkoutDeliveryMethods: ShippingDelivery[];
  /** The express view that the payment step shows. */
  readyExpressPayment?: ExpressPayment;
  signedInHere: boolean;
}

export type FlowEvent =
  | { type: 'stepChanged'; step: CheckoutSteps }
  | { type: 'accountAddressesLoading'; isLoading: boolean }
  | { type: 'addressPreset'; address?: CheckoutAddressValues; movesOn: boolean }
  | { type: 'firstStepSaving' }
  | { type: 'addressSaved'; address: CheckoutAddressValues }
  | { type: 'addressFailed'; error: string; showsErrorSheet: boolean; wasWritten: boolean }
  | { type: 'deliveryLost' }
  | { type: 'deliverySaved'; selection: CheckoutDeliverySelection; homeOptions: ShippingDelivery[] }
  | { type: 'deliveryReloaded'; homeOptions: ShippingDelivery[] }
  | { type: 'expressMatched'; selection?: CheckoutDeliverySelection; ready?: ExpressPayment }
  | { type: 'expressDismissed'; payment: ExpressPayment }
  | { type: 'errorSheetClosed' }
  | { type: 'signedIn' }
  | { type: 'addressNeedChanged' };

export const initialFlowState: FlowState = {
  currentStep: CheckoutSteps.first,
  round: 0,
  error: '',
  showsErrorSheet: false,
  accountAddressesLoading: false,
  shippingAddressPresetting: false,
  checkoutDeliveryMethods: [],
  signedInHere: false,
};

/**
 * Spread after the state, so that these undefined values overwrite what was there. The two go
 * together, as an express payment rests on the saved delivery.
 */
const withoutDelivery = { savedDelivery: undefined, readyExpressPayment: undefined };

/**
 * Leaves `error` and `showsErrorSheet` as they are, so a failed save can go back to the first step
 * and still tell why.
 */
const backToAddress = (state: FlowState): FlowState => ({
  ...state,
  ...withoutDelivery,
  savedAddress: undefined,
  currentStep: CheckoutSteps.first,
});

/** There is no paying without a saved delivery. */
const leavePayment = (state: FlowState): FlowState =>
  state.currentStep === CheckoutSteps.third ? { ...state, currentStep: CheckoutSteps.second } : state;

/**
 * Raises `round`, for example from 0 to 1, which marks a new start even if the flow was already on
 * the first step. Flags such as `signedInHere` survive.
 */
const startOver = (state: FlowState): FlowState => ({
  ...backToAddress(state),
  round: state.round + 1,
  error: '',
});

export function flowReducer(state: FlowState, event: FlowEvent): FlowState {
  // Each event type returns a state of its own, so there is no default branch. Add a case here for
  // each new member of `FlowEvent`.
  switch (event.type) {
    case 'stepChanged':
      return { ...state, currentStep: event.step };
    case 'accountAddressesLoading':
      return { ...state, accountAddressesLoading: event.isLoading };
    // Ends the presetting with or without an address. The step moves on only if there is one and
    // `movesOn` is set; otherwise the shopper stays where they are.
    case 'addressPreset':
      return {
        ...state,
        shippingAddressPresetting: false,
        savedAddress: event.address,
        currentStep: event.address && event.movesOn ? CheckoutSteps.second : state.currentStep,
      };
    // The delivery goes before the outcome is known, because it was chosen for the earlier
    // address. The step and the saved address wait for the result.
    case 'firstStepSaving':
      return { ...state, ...withoutDelivery, error: '' };
    case 'addressSaved':
      return { ...state, savedAddress: event.address, currentStep: CheckoutSteps.second };
    // From the third step, a failure after the write leads to the first step with no saved
    // address. A failure before it leads to the second and keeps the old address, since the
    // delivery has already been dropped.
    case 'addressFailed': {
      const failed = { ...state, error: event.error, showsErrorSheet: event.showsErrorSheet };
      // Once the basket holds the new address, the old one must not be shown as saved.
      return event.wasWritten ? backToAddress(failed) : leavePayment(failed);
    }
    case 'deliveryLost':
      return leavePayment(state);
    case 'deliverySaved':
      return {
        ...state,
        savedDelivery: event.selection,
        checkoutDeliveryMethods: event.homeOptions,
        preselectedDelivery: undefined,
        readyExpressPayment: undefined,
        currentStep: CheckoutSteps.third,
      };
    // Takes the saved method again from the new list by id, so its price and date are current. If
    // it is gone, the delivery is dropped and payment falls back to the second step. Pick-up alone
    // has no `me`, and the same state object comes back.
    case 'deliveryReloaded': {
      const { savedDelivery } = state;
      if (!savedDelivery?.me) return state;
      const me = event.homeOptions.find(({ id }) => id === savedDelivery.me?.id);
      if (!me) return { ...leavePayment(state), ...withoutDelivery };
      return {
        ...state,
        savedDelivery: { ...savedDelivery, me },
        checkoutDeliveryMethods: event.homeOptions,
      };
    }
    // Replaces the saved delivery even when `selection` is undefined. Only a ready payment jumps
    // to the third step.
    case 'expressMatched':
      return {
        ...state,
        preselectedDelivery: undefined,
        savedDelivery: event.selection,
        readyExpressPayment: event.ready,
        currentStep: event.ready ? CheckoutSteps.third : state.currentStep,
      };
    // Dismissing Klarna while PayPal is ready changes nothing, so a late dismissal cannot hide the
    // other view.
    case 'expressDismissed':
      return state.readyExpressPayment === event.payment
        ? { ...state, readyExpressPayment: undefined }
        : state;
    case 'errorSheetClosed':
      return { ...state, showsErrorSheet: false };
    // No event sets `signedInHere` back to false, so it holds through later restarts.
    case 'signedIn':
      return { ...startOver(state), signedInHere: true };
    case 'addressNeedChanged':
      return startOver(state);
  }
}
