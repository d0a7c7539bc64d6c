import {
  saveAndContinueDeliveryAnalyticsEvent,
  saveAndContinueShippingAnalyticsEvent,
} from '@/analytics/events/checkout';
import { checkIsVGCAndDonationOnlyCart } from '@/commerce/cart/lines';
import { findPayment, isApprovedPayPal } from '@/commerce/payments/walletPayments';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { SignInKind } from '@/features/signIn/MicroSignin/MicroSignin';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import {
  type CheckoutDeliverySelection,
  CheckoutSteps,
  type SaveAddress,
  type SaveDelivery,
} from '@/screens/Checkout/types';
import { fetchSavedAddresses, saveCustomerAddress } from '@/state/account/addresses';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { addShippingMethod, setCustomerInfo } from '@/state/cart/shipping';
import type { useAppStore } from '@/state/hooks';
import { getAccount, getCustomerId, getEmail } from '@/state/selectors/account';
import { getCart, getCartId, getCartItems, getCartShippingAddress } from '@/state/selectors/cart';
import { saveShippingAddress } from './basketWrites';
import type { ExpressPayment, FlowEvent } from './flowReducer';
import { presetAddress } from './startingState';

export type FlowActions = ReturnType<typeof createFlowActions>;

/** What the steps can ask of the flow. Each reads the store when it is called, so none goes stale. */
export function createFlowActions(
  { dispatch, getState }: ReturnType<typeof useAppStore>,
  send: (event: FlowEvent) => void,
  expressPayment?: ExpressPayment,
) {
  const skipsDelivery = () => checkIsVGCAndDonationOnlyCart(getCartItems(getState()));

  const isPayPalApproved = () =>
    isApprovedPayPal(findPayment(getCart(getState()), PaymentInstruments.PAYPAL));

  async function loadMissingPayments() {
    const account = getAccount(getState());
    if (account?.customerId && !account.paymentInstruments)
      await fetchSavedPayments(dispatch).catch(logError);
  }

  async function fetchAccountAddresses() {
    if (!isGuestWithToken(await getToken())) {
      send({ type: 'accountAddressesLoading', isLoading: true });
      await fetchSavedAddresses(dispatch).catch(logError);
    }
    send({ type: 'accountAddressesLoading', isLoading: false });
  }

  /** Sending the basket's address again has the backend check it and use it for billing. */
  async function resendShippingAddress() {
    try {
      await saveShippingAddress(dispatch, getCartId(getState()), getCartShippingAddress(getState()) ?? {});
      send(presetAddress(getState()));
    } catch (error) {
      recordFailure(error);
      send({ type: 'addressPreset', movesOn: false });
    }
  }

  const handleSaveAddress: SaveAddress = async (address, saveToAccount = false, showErrorSheet = true) => {
    const cartId = getCartId(getState());
    let wasWritten = false;
    send({ type: 'firstStepSaving' });

    try {
      if (!cartId) throw new Error('There is no bag to save the address on');
      const { items } = await saveShippingAddress(dispatch, cartId, address);
      wasWritten = true;
      const { city, stateCode, postalCode, email } = address;
      saveAndContinueShippingAnalyticsEvent(
        cartId,
        city,
        stateCode,
        postalCode,
        items,
        getCustomerId(getState()),
      );
      await setCustomerInfo(dispatch, { email: email || getEmail(getState()) });
    } catch (cause) {
      const error = string(wasWritten ? keys.errors.addressVerify : keys.errors.saveAddress);
      send({ type: 'addressFailed', error, wasWritten, showsErrorSheet: wasWritten || showErrorSheet });
      throw cause;
    }

    if (saveToAccount) {
      await saveCustomerAddress(dispatch, address).catch(logError);
    }
    send({ type: 'addressSaved', address });
  };

  async function handleSetCustomerInfo(email: string) {
    send({ type: 'firstStepSaving' });
    try {
      await setCustomerInfo(dispatch, { email });
    } catch (error) {
      if (!skipsDelivery()) send({ type: 'deliveryLost' });
      throw error;
    }
    if (skipsDelivery()) await loadMissingPayments();
    send({ type: 'stepChanged', step: skipsDelivery() ? CheckoutSteps.third : CheckoutSteps.second });
  }

  /** The basket came with an e-mail, so the contact step has nothing to ask. */
  function handleSetPreselectedCustomerEmail() {
    if (!skipsDelivery()) return send({ type: 'stepChanged', step: CheckoutSteps.second });

    void loadMissingPayments();
    send({ type: 'stepChanged', step: CheckoutSteps.third });
    if (expressPayment === 'payPal' && isPayPalApproved()) send({ type: 'expressMatched', ready: 'payPal' });
  }

  const handleSaveDelivery: SaveDelivery = async (selection, receiveMessages, homeOptions) => {
    const { me, bopis } = selection;
    const cartId = getCartId(getState());
    const token = await getToken();
    const isGuest = isGuestWithToken(token);

    if (me)
      await addShippingMethod(dispatch, cartId, DeliveryOption.Home, me.id, { smsOptIn: receiveMessages });
    saveAndContinueDeliveryAnalyticsEvent(
      cartId,
      getCartItems(getState()),
      me?.id,
      me?.name,
      bopis?.id,
      bopis?.name,
      // A guest's token names a customer too.
      isGuest ? undefined : token?.token.customer_id,
    );
    if (!isGuest) await fetchSavedPayments(dispatch).catch(logError);
    send({ type: 'deliverySaved', selection, homeOptions });
  };

  /** The bag's express button has set the basket's method already: nothing is sent. */
  function handleSetPreselectedDelivery(selection: CheckoutDeliverySelection) {
    // For the member who goes on to pay by card after all.
    void loadMissingPayments();
    const isReady = expressPayment !== 'payPal' || isPayPalApproved();
    send({ type: 'expressMatched', selection, ready: isReady ? expressPayment : undefined });
  }

  function handleSuccessSignIn(kind: SignInKind) {
    send({ type: 'signedIn' });
    if (kind === 'sign-in') void fetchAccountAddresses();
  }

  return {
    fetchAccountAddresses,
    resendShippingAddress,
    handleSaveAddress,
    handleSetCustomerInfo,
    handleSetPreselectedCustomerEmail,
    handleSaveDelivery,
    handleSetPreselectedDelivery,
    handleReloadedDelivery: (homeOptions: ShippingDelivery[]) =>
      send({ type: 'deliveryReloaded', homeOptions }),
    handleSuccessSignIn,
    dismissExpressPayPal: () => send({ type: 'expressDismissed', payment: 'payPal' }),
    dismissExpressKlarna: () => send({ type: 'expressDismissed', payment: 'klarna' }),
    closeErrorSheet: () => send({ type: 'errorSheetClosed' }),
  };
}
