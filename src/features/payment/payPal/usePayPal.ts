import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { findPayment, isApprovedPayPal, isCurrentApproval } from '@/commerce/payments/walletPayments';
import { type NormalizedPayment, PaymentInstruments } from '@/commerce/records/payment';
import type { OrderReviewOptions, SetPaymentError } from '@/features/payment/types';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { CONFIRMATION_OPENING_MS, digitalError, failureMessage } from '@/features/payment/walletOutcomes';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import { logError } from '@/foundation/errors/logError';
import { keys } from '@/foundation/i18n/i18n';
import { sleep } from '@/foundation/utils/sleep';
import { useModals } from '@/framework/modals/useModals';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addWalletPayment, removePayment } from '@/state/cart/payments';
import { placeApprovedOrder, type WalletPurchase } from '@/state/cart/placeOrder';
import { useAppStore } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { askForPayPalApproval } from './askForPayPalApproval';

const { PAYPAL } = PaymentInstruments;

interface PayPalOptions {
  orderReview?: OrderReviewOptions;
  setPaymentError: SetPaymentError;
}

/** Paying with PayPal in the payment step. Neither handler rejects: a failure becomes the payment error. */
export function usePayPal({ orderReview, setPaymentError }: PayPalOptions) {
  const { dispatch, getState } = useAppStore();
  const modals = useModals();
  const openOrderReview = useOpenOrderReview(orderReview);
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const hasLeft = useHasLeft();

  /** Places the order once `confirm` has brought the basket up to date with the approval. */
  async function submit(payment: NormalizedPayment, confirm: WalletPurchase['prepare']) {
    reportPaymentMethod(PAYPAL);
    try {
      const { order, cart } = await placeApprovedOrder(dispatch, {
        approved: payment.amount,
        prepare: confirm,
        async submit(basket, confirmed) {
          const approval = findPayment(confirmed, PAYPAL, payment.id);
          if (!isApprovedPayPal(approval)) throw new Error('PayPal has not confirmed the payment');
          return basket.customSubmitOrder(confirmed.id, approval.sfccOrderNumber);
        },
      });
      openOrderReview(order, cart);
      await sleep(CONFIRMATION_OPENING_MS);
    } catch (error) {
      recordFailure(error);
      const reason = whyNotPlaced(error);
      if (reason) openOrderNotPlaced(reason);
      else setPaymentError(digitalError(failureMessage(error)));
      if (!reason?.mayBePlaced) removePayment(dispatch, payment.id).catch(logError);
    }
  }

  async function handlePlaceWithPayPal() {
    try {
      const payment = findPayment(await addWalletPayment(dispatch, PAYPAL), PAYPAL);
      if (!payment?.id || !payment.payPalMerchantURL) throw new Error('PayPal gave no approval page');
      if (hasLeft() || !(await askForPayPalApproval(modals, payment.payPalMerchantURL))) return;
      await submit(payment, (basket) =>
        basket.updatePayment(undefined, payment.id, { paymentMethodId: PAYPAL }),
      );
    } catch (error) {
      recordFailure(error);
      setPaymentError(digitalError(keys.errors.paymentAvailable));
    }
  }

  /** The shopper approved a payment in the bag. PayPal asks again when the order costs something else by now. */
  async function handlePlaceWithExpressPayPal() {
    const cart = getCart(getState());
    const payment = findPayment(cart, PAYPAL);
    if (isApprovedPayPal(payment) && isCurrentApproval(payment, cart)) {
      await submit(payment, (basket) => basket.calculateBasket());
    } else await handlePlaceWithPayPal();
  }

  return { handlePlaceWithPayPal, handlePlaceWithExpressPayPal };
}
