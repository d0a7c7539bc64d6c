import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import type { OrderParts } from '@/commerce/orders/orderParts';
import { findPayment } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import { PaymentInstruments } from '@/commerce/records/payment';
import { PaymentErrorStatuses, type SetPaymentError } from '@/features/payment/types';
import type { Purchases } from '@/features/payment/usePurchase';
import { digitalError, failureMessage } from '@/features/payment/walletOutcomes';
import { keys } from '@/foundation/i18n/i18n';
import { useModals } from '@/framework/modals/useModals';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addWalletPayment } from '@/state/cart/payments';
import { billTo, removeAbandonedPayments } from '@/state/cart/prepareOrder';
import { useAppStore } from '@/state/hooks';

const { KLARNA } = PaymentInstruments;
const { GLOBAL, SELECTED } = PaymentErrorStatuses;

interface KlarnaOptions extends Purchases {
  setPaymentError: SetPaymentError;
}

/** Paying with Klarna in the payment step. No handler rejects: the shopper is told of a failure. */
export function useKlarna({ attempt, placeOrder, setPaymentError }: KlarnaOptions) {
  const { dispatch } = useAppStore();
  const modals = useModals();
  const hasLeft = useHasLeft();

  async function askForApproval(approved: OrderParts, billing?: AddressRequest) {
    const payment = findPayment(await addWalletPayment(dispatch, KLARNA, { approved, billing }), KLARNA);
    if (!payment?.id || !payment.klarnaPaymentURL) throw new Error('Klarna gave no payment page');
    if (hasLeft()) return undefined;

    const page = import('./KlarnaWebViewModal').then((code) => code.KlarnaWebViewModal);
    const { klarnaRedirectResult } =
      (await modals.showModal(page, { paymentURL: payment.klarnaPaymentURL })) ?? {};
    return klarnaRedirectResult && { paymentId: payment.id, klarnaRedirectResult };
  }

  async function handlePlaceWithKlarna(approved: OrderParts, billing?: AddressRequest) {
    const approval = await attempt(
      () => askForApproval(approved, billing),
      (cause) => digitalError(failureMessage(cause, keys.errors.paymentAvailable), GLOBAL),
    );
    if (!approval) return;
    await placeOrder(
      {
        approved,
        async prepare(basket) {
          const found = await basket.calculateBasket(undefined, WITH_SHIPPING_PRICES);
          const cart = await removeAbandonedPayments(basket, found, approval.paymentId);
          return billing ? billTo(basket, cart, billing) : cart;
        },
        async submit(basket, { id, payments }) {
          const orderNumber = findPayment({ payments }, KLARNA, approval.paymentId)?.sfccOrderNumber;
          if (!orderNumber) throw new Error('No order number is reserved');
          reportPaymentMethod('KLARNA');
          return basket.customSubmitOrder(id, orderNumber, approval.klarnaRedirectResult);
        },
      },
      (cause, isOrderRefused) => {
        const { orderSubmit, paymentProcess } = keys.errors;
        return digitalError(failureMessage(cause, isOrderRefused ? orderSubmit : paymentProcess), SELECTED);
      },
    );
  }

  /** Klarna bills whom a card would bill. */
  async function handleUseKlarnaPayment(
    approved: OrderParts,
    readBilling: () => Promise<AddressRequest | undefined>,
  ) {
    const billing = await readBilling();
    if (billing) await handlePlaceWithKlarna(approved, billing);
    else setPaymentError(digitalError(keys.errors.enterBillingAddress, GLOBAL));
  }

  return { handleUseKlarnaPayment, handlePlaceWithKlarna };
}
