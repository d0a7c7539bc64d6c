import { findPayment, isApprovedPayPal } from '@/commerce/payments/walletPayments';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { CheckoutSteps } from '@/screens/Checkout/types';
import { getCart, getCartShippingAddress, getCustomerInfoEmail } from '@/state/selectors/cart';
import type { AppState } from '@/state/types';

/** What only the shopper can say. What a step has led to is in the basket. */
export interface FlowState {
  /** How the shopper has come here, or back here. */
  routeData: CheckoutRouteData;
  /** How far the shopper has come. An earlier step is open again all the same once the basket lacks its part. */
  reachedStep: CheckoutSteps;
  /** The finished step that is open for a change. */
  editedStep?: CheckoutSteps;
  showsErrorSheet: boolean;
  /** The address found on the basket is being sent again. */
  shippingAddressPresetting: boolean;
  /** The way to pay that was chosen in the bag. */
  expressPayment?: 'payPal' | 'klarna';
  signedInHere: boolean;
  /** The home delivery that was saved last. The basket forgets one that is offered no more. */
  savedMethod?: ShippingDelivery;
  /** The saved delivery comes with text messages, of which the basket does not tell. */
  receivesMessages: boolean;
}

function getExpressPayment(app: AppState, routeData: CheckoutRouteData): FlowState['expressPayment'] {
  const isPayPalApproved = () => isApprovedPayPal(findPayment(getCart(app), PaymentInstruments.PAYPAL));
  if (routeData.isFromExpressPayPal) return isPayPalApproved() ? 'payPal' : undefined;
  return routeData.isFromExpressKlarna ? 'klarna' : undefined;
}

/** A visit begins at the delivery at the latest, unless the bag's express button has chosen all that comes before. */
export function getStartingState(app: AppState, routeData: CheckoutRouteData): FlowState {
  const expressPayment = getExpressPayment(app, routeData);
  return {
    routeData,
    reachedStep: expressPayment ? CheckoutSteps.third : CheckoutSteps.second,
    showsErrorSheet: false,
    shippingAddressPresetting:
      !expressPayment && Boolean(getCartShippingAddress(app) && getCustomerInfoEmail(app)),
    expressPayment,
    signedInHere: false,
    receivesMessages: false,
  };
}

/** The bag leads back to an open checkout. Only its express buttons have prepared the basket anew. */
export function continueFrom(flow: FlowState, app: AppState, routeData: CheckoutRouteData): FlowState {
  const start = getStartingState(app, routeData);
  return start.expressPayment ? start : { ...flow, routeData, expressPayment: undefined };
}
