import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { UnsettledOrderError } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { isItemNotAvailable } from '@/commerce/payments/isItemNotAvailable';
import { findPayment } from '@/commerce/payments/walletPayments';
import { PaymentInstruments } from '@/commerce/records/payment';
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
import { checkForm } from '@/foundation/forms/checkForm';
import { keys } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { useModals } from '@/framework/modals/useModals';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addPayment } from '@/state/cart/payments';
import { useAppStore } from '@/state/hooks';
import { getAmountDue, getCart, getCartId, getPaymentGitCard } from '@/state/selectors/cart';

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

  async function submit(cartId: string, paymentId: string, redirectResult: string) {
    const cart = await commerceDataSource.calculateBasket(cartId, WITH_SHIPPING_PRICES).catch(doNothing);
    const orderNumber = cart && findPayment(cart, KLARNA, paymentId)?.sfccOrderNumber;
    if (!cart || !orderNumber) return setPaymentError(digitalError(keys.errors.paymentProcess, SELECTED));

    reportPaymentMethod('KLARNA');
    try {
      openOrderReview(await commerceDataSource.customSubmitOrder(cartId, orderNumber, redirectResult), cart);
      await sleep(CONFIRMATION_OPENING_MS);
    } catch (error) {
      if (error instanceof UnsettledOrderError) return openOrderNotPlaced({ mayBePlaced: true });
      if (isItemNotAvailable(error)) return openOrderNotPlaced({ isItemNotAvailable: true });
      setPaymentError(digitalError(failureMessage(error, keys.errors.orderSubmit), SELECTED));
    }
  }

  async function handlePlaceWithKlarna() {
    try {
      const state = getState();
      // The bag offers Klarna beside a gift card too.
      const amount = getPaymentGitCard(state) && getAmountDue(state);
      const cart = await addPayment(dispatch, getCartId(state), { paymentMethodId: KLARNA, amount });
      const payment = findPayment(cart, KLARNA);
      if (!payment?.id || !payment.klarnaPaymentURL) throw new Error('Klarna gave no payment page');
      if (hasLeft()) return;

      const { KlarnaWebViewModal } = await import('./KlarnaWebViewModal');
      const result = await unlessDismissed(
        modals.showModal(KlarnaWebViewModal, { paymentURL: payment.klarnaPaymentURL }),
      );
      if (result?.klarnaRedirectResult) await submit(cart.id, payment.id, result.klarnaRedirectResult);
    } catch {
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
    } catch {
      return setPaymentError(digitalError(keys.errors.addressVerify, GLOBAL));
    }
    return handlePlaceWithKlarna();
  }

  return { handleUseKlarnaPayment, handlePlaceWithKlarna };
}
