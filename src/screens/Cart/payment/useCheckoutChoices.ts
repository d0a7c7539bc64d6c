/*
 * Offers the plain checkout, Klarna and PayPal as actions on the bag. Each passes through the same
 * steps: take the lock, clear the old error, resume the member's session, read the settled bag,
 * then run its own flow if the sheet is still shown. The express flows show a provider's page,
 * update the basket with its outcome and only then open the checkout. Failures end as a message on
 * the sheet.
 */
import { PaymentMethods } from '@/commerce/payments/types';
import { askForPayPalApproval } from '@/features/payment/payPal/askForPayPalApproval';
import { failureMessage } from '@/features/payment/walletOutcomes';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { toCheckout } from '@/foundation/destinations/checkout';
import { useTaskLock } from '@/foundation/hooks/useTaskLock';
import { keys, string } from '@/foundation/i18n/i18n';
import { useModals } from '@/framework/modals/useModals';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { alert } from '@/platform/alert/alert';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { readBagAtRest } from '@/state/cart/changeBasket';
import { useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { addPayPalPayment, confirmPayPalPayment, prepareForKlarna, refreshBag } from './expressBasket';
import type { PaymentSheet } from './usePaymentSheet';

export type CheckoutChoices = ReturnType<typeof useCheckoutChoices>;

/** The ways from the bag into the checkout. They all rewrite the basket, so only one runs at a time. */
export function useCheckoutChoices(sheet: PaymentSheet) {
  const store = useAppStore();
  const modals = useModals();
  const { open } = useNavigator();
  const lock = useTaskLock<PaymentMethods>();

  // A session that cannot be resumed shows the common error, and the flow never starts.
  const runAlone = (method: PaymentMethods, flow: () => Promise<void>) =>
    lock.runAlone(method, async () => {
      sheet.clearError();
      if (await resumeMemberSession(store)) await flow();
      else sheet.showError(string(keys.errors.common));
    });

  /** For what leads to paying. */
  const leaveBag = (method: PaymentMethods, flow: () => Promise<void>) =>
    runAlone(method, async () => {
      const bag = await readBagAtRest(store);
      // With no bag to pay for, the sheet closes and the flow is skipped.
      if (!bag) sheet.dismissModal();
      // Whoever has closed the sheet meanwhile has thought better of it.
      else if (sheet.isShown()) await flow();
    });

  async function openCheckout(data: CheckoutRouteData) {
    sheet.dismissModal();
    // The caller's data is spread last, so it could override comesFromBag.
    if (!sheet.hasLeft()) void open(...toCheckout({ comesFromBag: true, ...data }));
    // A link can lead on under the provider's page, on which the shopper then seems to have paid.
    else if (data.isFromExpressPayPal || data.isFromExpressKlarna)
      alert('', string(keys.cart.orderYetToPlace));
  }

  const checkOut = () =>
    openCheckout({ dynatraceAction: Dynatrace.enterManualAction('Checkout Button Selected') });

  async function handlePressKlarna() {
    try {
      // The import runs on a press, so the Klarna page's code is loaded only when it is wanted.
      const loadPage = () =>
        import('./klarnaExpress/KlarnaExpressWebViewModal').then((code) => code.KlarnaExpressWebViewModal);
      const result = await sheet.makeWayFor(() => modals.showModal(loadPage()));
      // A cancellation has no address, and makeWayFor gives undefined once the shopper has left
      // the bag. Both end quietly, with the basket untouched.
      if (!result?.addressData) return;
      await prepareForKlarna(store, result.addressData);
      await openCheckout({ isFromExpressKlarna: true });
    } catch (error) {
      recordFailure(error);
      sheet.showError(string(failureMessage(error)));
    }
  }

  async function handlePressPayPal() {
    // Declared outside the try so that the catch can tell the stages apart: before approval a
    // failure means that PayPal is unavailable, after it the message depends on the error.
    let isApproved = false;
    try {
      const { paymentId, checkoutURL } = await addPayPalPayment(store);
      // The payment is already in the basket at this point. A refusal, or a shopper who has left,
      // returns without an error message.
      isApproved = Boolean(await sheet.makeWayFor(() => askForPayPalApproval(modals, checkoutURL)));
      if (!isApproved) return;
      if (await confirmPayPalPayment(store, paymentId)) await openCheckout({ isFromExpressPayPal: true });
      else sheet.showError(string(keys.errors.paymentProcess));
    } catch (error) {
      recordFailure(error);
      // The error may have struck after the basket was changed, so the bag is worked out afresh
      // before the message shows.
      refreshBag(store);
      sheet.showError(string(isApproved ? failureMessage(error) : keys.errors.paymentAvailable));
    }
  }

  return {
    running: lock.running,
    runAlone,
    leaveBag,
    checkOut: () => leaveBag(PaymentMethods.Checkout, checkOut),
    payWithKlarna: () => leaveBag(PaymentMethods.Klarna, handlePressKlarna),
    payWithPayPal: () => leaveBag(PaymentMethods.PayPal, handlePressPayPal),
  };
}
