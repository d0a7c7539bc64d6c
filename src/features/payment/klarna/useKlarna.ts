import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { findPayment } from '@/commerce/payments/walletPayments';
import { type NormalizedPayment, PaymentInstruments } from '@/commerce/records/payment';
import { unlessDismissed } from '@/features/payment/providerPage/unlessDismissed';
import {
  type BillingFormValues,
  type CardPaymentHandle,
  type OrderReviewOptions,
  PaymentErrorStatuses,
  type SetPaymentError,
} from '@/features/payment/types';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { CONFIRMATION_OPENING_MS, digitalError, failureMessage } from '@/features/payment/walletOutcomes';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import { checkForm } from '@/foundation/forms/checkForm';
import { keys } from '@/foundation/i18n/i18n';
import { sleep } from '@/foundation/utils/sleep';
import { useModals } from '@/framework/modals/useModals';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addWalletPayment } from '@/state/cart/payments';
import { placeApprovedOrder } from '@/state/cart/placeOrder';
import { useAppStore } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

const { KLARNA } = PaymentInstruments;
const { GLOBAL, SELECTED } = PaymentErrorStatuses;

interface KlarnaOptions {
  orderReview?: OrderReviewOptions;
  setPaymentError: SetPaymentError;
  updateBilling: (address: BillingFormValues) => Promise<unknown>;
}

/** Paying with Klarna in the payment step. No handler rejects: a failure becomes the payment error. */
export function useKlarna({ orderReview, setPaymentError, updateBilling }: KlarnaOptions) {
  const { dispatch, getState } = useAppStore();
  const modals = useModals();
  const openOrderReview = useOpenOrderReview(orderReview);
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const hasLeft = useHasLeft();

  async function submit(payment: NormalizedPayment, redirectResult: string) {
    let isSent = false;
    try {
      const { order, cart } = await placeApprovedOrder(dispatch, {
        approved: payment.amount,
        prepare: (basket) => basket.calculateBasket(undefined, WITH_SHIPPING_PRICES),
        async submit(basket, { id, payments }) {
          const orderNumber = findPayment({ payments }, KLARNA, payment.id)?.sfccOrderNumber;
          if (!orderNumber) throw new Error('No order number is reserved');
          reportPaymentMethod('KLARNA');
          isSent = true;
          return basket.customSubmitOrder(id, orderNumber, redirectResult);
        },
      });
      openOrderReview(order, cart);
      await sleep(CONFIRMATION_OPENING_MS);
    } catch (error) {
      recordFailure(error);
      const reason = whyNotPlaced(error);
      if (reason) return openOrderNotPlaced(reason);
      const otherwise = isSent ? keys.errors.orderSubmit : keys.errors.paymentProcess;
      setPaymentError(digitalError(failureMessage(error, otherwise), SELECTED));
    }
  }

  async function handlePlaceWithKlarna() {
    try {
      const payment = findPayment(await addWalletPayment(dispatch, KLARNA), KLARNA);
      if (!payment?.id || !payment.klarnaPaymentURL) throw new Error('Klarna gave no payment page');
      if (hasLeft()) return;

      const { KlarnaWebViewModal } = await import('./KlarnaWebViewModal');
      const result = await unlessDismissed(
        modals.showModal(KlarnaWebViewModal, { paymentURL: payment.klarnaPaymentURL }),
      );
      if (result?.klarnaRedirectResult) await submit(payment, result.klarnaRedirectResult);
    } catch (error) {
      recordFailure(error);
      setPaymentError(digitalError(keys.errors.paymentAvailable, GLOBAL));
    }
  }

  /** Klarna needs a billing address, which it takes from the card block in use. */
  async function handleUseKlarnaPayment(cardBlock: CardPaymentHandle | null) {
    if (cardBlock?.useShippingAsBillingAddress && getCart(getState())?.billingAddress?.firstName) {
      if (await cardBlock.sendBilling()) await handlePlaceWithKlarna();
      return;
    }

    const form = cardBlock?.billingFormHandle.current;
    if (!form) return setPaymentError(digitalError(keys.errors.paymentAvailable, GLOBAL));
    if (!(await checkForm(form)))
      return setPaymentError(digitalError(keys.errors.enterBillingAddress, GLOBAL));
    try {
      await updateBilling(form.values);
    } catch (error) {
      recordFailure(error);
      return setPaymentError(digitalError(keys.errors.addressVerify, GLOBAL));
    }
    return handlePlaceWithKlarna();
  }

  return { handleUseKlarnaPayment, handlePlaceWithKlarna };
}
