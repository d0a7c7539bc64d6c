import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { UnsettledOrderError } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isItemNotAvailable } from '@/commerce/payments/isItemNotAvailable';
import {
  type ApprovedPayPalPayment,
  findPayment,
  isApprovedPayPal,
} from '@/commerce/payments/walletPayments';
import type { NormalizedCart } from '@/commerce/records/cart';
import { PaymentInstruments } from '@/commerce/records/payment';
import {
  type OrderReviewOptions,
  PaymentErrorStatuses,
  type SetPaymentError,
} from '@/features/payment/types';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { CONFIRMATION_OPENING_MS, digitalError, failureMessage } from '@/features/payment/walletOutcomes';
import { logError } from '@/foundation/errors/logError';
import { keys } from '@/foundation/i18n/i18n';
import { sleep } from '@/foundation/utils/sleep';
import { useModals } from '@/framework/modals/useModals';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addPayment, updatePayment } from '@/state/cart/payments';
import { useAppStore } from '@/state/hooks';
import { getCart, getCartId } from '@/state/selectors/cart';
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

  async function submit(cart: NormalizedCart, payment: ApprovedPayPalPayment) {
    try {
      openOrderReview(await commerceDataSource.customSubmitOrder(cart.id, payment.sfccOrderNumber), cart);
      await sleep(CONFIRMATION_OPENING_MS);
    } catch (error) {
      if (error instanceof UnsettledOrderError) return openOrderNotPlaced({ mayBePlaced: true });
      if (isItemNotAvailable(error)) openOrderNotPlaced({ isItemNotAvailable: true });
      else setPaymentError(digitalError(keys.errors.paymentProcess));
      commerceDataSource.removePayment(payment.id).catch(logError);
    }
  }

  async function confirmAndSubmit(cartId: string, paymentId: string) {
    const cart = await updatePayment(dispatch, cartId, paymentId, { paymentMethodId: PAYPAL }).catch(
      (error) => setPaymentError(digitalError(failureMessage(error))),
    );
    reportPaymentMethod(PAYPAL);
    if (!cart) return;

    const payment = findPayment(cart, PAYPAL, paymentId);
    if (isApprovedPayPal(payment)) await submit(cart, payment);
    else setPaymentError(digitalError(keys.errors.paymentProcess));
  }

  async function handlePlaceWithPayPal() {
    try {
      const cart = await addPayment(dispatch, getCartId(getState()), { paymentMethodId: PAYPAL });
      const payment = findPayment(cart, PAYPAL);
      if (!payment?.id || !payment.payPalMerchantURL) throw new Error('PayPal gave no approval page');
      if (hasLeft()) return;
      if (await askForPayPalApproval(modals, payment.payPalMerchantURL)) {
        await confirmAndSubmit(cart.id, payment.id);
      }
    } catch {
      setPaymentError(digitalError(keys.errors.paymentAvailable));
    }
  }

  /** For the payment that the shopper approved from the bag. */
  async function handlePlaceWithExpressPayPal() {
    const cart = getCart(getState());
    const payment = findPayment(cart, PAYPAL);
    if (!cart?.id || !isApprovedPayPal(payment)) {
      return setPaymentError(digitalError(keys.errors.paymentAvailable, PaymentErrorStatuses.GLOBAL));
    }
    reportPaymentMethod(PAYPAL);
    await submit(cart, payment);
  }

  return { handlePlaceWithPayPal, handlePlaceWithExpressPayPal };
}
