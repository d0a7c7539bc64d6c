import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import type { OrderParts } from '@/commerce/orders/orderParts';
import { findPayment, isApprovedPayPal, isCurrentApproval } from '@/commerce/payments/walletPayments';
import { type NormalizedPayment, PaymentInstruments } from '@/commerce/records/payment';
import type { Purchases } from '@/features/payment/usePurchase';
import { digitalError, failureMessage } from '@/features/payment/walletOutcomes';
import { logError } from '@/foundation/errors/logError';
import { keys } from '@/foundation/i18n/i18n';
import { useModals } from '@/framework/modals/useModals';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addWalletPayment, removePayment } from '@/state/cart/payments';
import type { Purchase } from '@/state/cart/placeApprovedOrder';
import { removeAbandonedPayments } from '@/state/cart/prepareOrder';
import { useAppStore } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { askForPayPalApproval } from './askForPayPalApproval';

const { PAYPAL } = PaymentInstruments;

/** Paying with PayPal in the payment step. Neither handler rejects: the shopper is told of a failure. */
export function usePayPal({ attempt, placeOrder }: Purchases) {
  const { dispatch, getState } = useAppStore();
  const modals = useModals();
  const hasLeft = useHasLeft();

  /** Places the order once `prepare` has brought the basket up to date with the approval. */
  async function submit(payment: NormalizedPayment, purchase: Pick<Purchase, 'approved' | 'prepare'>) {
    reportPaymentMethod(PAYPAL);
    await placeOrder(
      {
        ...purchase,
        async submit(basket, confirmed) {
          const approval = findPayment(confirmed, PAYPAL, payment.id);
          if (!isApprovedPayPal(approval)) throw new Error('PayPal has not confirmed the payment');
          return basket.customSubmitOrder(confirmed.id, approval.sfccOrderNumber);
        },
      },
      (cause) => digitalError(failureMessage(cause)),
      () => void removePayment(dispatch, payment.id).catch(logError),
    );
  }

  async function handlePlaceWithPayPal(approved: OrderParts) {
    const payment = await attempt(
      async () => {
        const added = findPayment(await addWalletPayment(dispatch, PAYPAL, { approved }), PAYPAL);
        if (!added?.id || !added.payPalMerchantURL) throw new Error('PayPal gave no approval page');
        const isApproved = !hasLeft() && (await askForPayPalApproval(modals, added.payPalMerchantURL));
        return isApproved ? added : undefined;
      },
      () => digitalError(keys.errors.paymentAvailable),
    );
    if (!payment) return;
    await submit(payment, {
      approved,
      async prepare(basket) {
        const paid = await basket.updatePayment(undefined, payment.id, { paymentMethodId: PAYPAL });
        return removeAbandonedPayments(basket, paid, payment.id);
      },
    });
  }

  /** The shopper approved a payment in the bag. PayPal asks again when the order costs something else by now. */
  async function handlePlaceWithExpressPayPal(approved: OrderParts) {
    const cart = getCart(getState());
    const payment = findPayment(cart, PAYPAL);
    if (isApprovedPayPal(payment) && isCurrentApproval(payment, cart))
      await submit(payment, {
        approved,
        prepare: async (basket) =>
          removeAbandonedPayments(basket, await basket.calculateBasket(), payment.id),
      });
    else await handlePlaceWithPayPal(approved);
  }

  return { handlePlaceWithPayPal, handlePlaceWithExpressPayPal };
}
