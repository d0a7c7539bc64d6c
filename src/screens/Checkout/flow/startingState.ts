import { checkShippingAddressIsRequired } from '@/commerce/cart/lines';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import type { PreselectedDelivery } from '@/screens/Checkout/types';
import { getIsLoggedIn } from '@/state/selectors/account';
import {
  getBopisShipment,
  getCartItems,
  getCartShippingAddress,
  getCustomerInfoEmail,
  getRegularShipment,
} from '@/state/selectors/cart';
import type { AppState } from '@/state/types';
import {
  type ExpressPayment,
  type FlowEvent,
  type FlowState,
  flowReducer,
  initialFlowState,
} from './flowReducer';

export function getExpressPayment(routeData: CheckoutRouteData): ExpressPayment | undefined {
  if (routeData.isFromExpressPayPal) return 'payPal';
  return routeData.isFromExpressKlarna ? 'klarna' : undefined;
}

/** Takes the basket's address as the saved one, provided that the basket has an e-mail too. */
export function presetAddress(app: AppState): FlowEvent {
  const address = getCartShippingAddress(app);
  const email = getCustomerInfoEmail(app);
  return {
    type: 'addressPreset',
    address: address && email ? { ...address, email } : undefined,
    movesOn: checkShippingAddressIsRequired(getCartItems(app)),
  };
}

/** The delivery that the bag's express button has set on the basket. */
function prepareExpressPaymentMethod(app: AppState): PreselectedDelivery | undefined {
  const home = getRegularShipment(app);
  const pickUp = getBopisShipment(app);
  if (!home?.address && !pickUp?.address) return undefined;
  return {
    me: home?.address && { id: home.shippingMethod?.id },
    bopis: pickUp?.address && { id: pickUp.id },
  };
}

/** Worked out before the first drawing, so that no form flashes up in front of a loader. */
export function getStartingState(app: AppState, expressPayment?: ExpressPayment): FlowState {
  const state = { ...initialFlowState, accountAddressesLoading: getIsLoggedIn(app) };
  if (expressPayment) {
    return flowReducer(
      { ...state, preselectedDelivery: prepareExpressPaymentMethod(app) },
      presetAddress(app),
    );
  }
  return {
    ...state,
    shippingAddressPresetting: Boolean(getCartShippingAddress(app) && getCustomerInfoEmail(app)),
  };
}
