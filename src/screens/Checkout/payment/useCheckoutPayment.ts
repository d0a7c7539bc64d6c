import type { AddressRequest } from '@/commerce/records/address';
import { useKlarna } from '@/features/payment/klarna/useKlarna';
import { usePayPal } from '@/features/payment/payPal/usePayPal';
import { PaymentErrorStatuses, PaymentErrorTypes } from '@/features/payment/types';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { updateBilling as updateCartBilling } from '@/state/cart/prepareOrder';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCartId, getIsCartBopisOnly } from '@/state/selectors/cart';
import type { BillingOptions } from './types';
import { usePaymentFlows } from './usePaymentFlows';
import { usePlaceOrder } from './usePlaceOrder';
import { useSavedPayment } from './useSavedPayment';

/** The state of the payment step, with every way to pay wired into it. */
export function useCheckoutPayment(props: CheckoutPaymentProps) {
  const { dispatch, getState } = useAppStore();
  const isCartBopisOnly = useAppSelector(getIsCartBopisOnly);
  const flows = usePaymentFlows(props.lock);
  const { setPaymentError } = flows;

  const updateBilling = (address: AddressRequest) =>
    updateCartBilling(dispatch, getCartId(getState()), address);

  async function saveBilling(address: AddressRequest) {
    try {
      await updateBilling(address);
      return true;
    } catch (error) {
      logError(error);
      setPaymentError({
        type: PaymentErrorTypes.CREDIT_CARD,
        status: PaymentErrorStatuses.GLOBAL,
        error: string(keys.errors.addressVerify),
      });
      return false;
    }
  }

  const billing: BillingOptions = {
    shippingAddress: props.savedAddress,
    billingAddressIsRequired:
      isCartBopisOnly ||
      props.isVirtualGiftCardOnlyCart ||
      !props.shippingAddressIsRequired ||
      props.skipDeliveryStep,
    saveBilling,
  };

  const orderReview = {
    checkoutDeliveryMethods: props.checkoutDeliveryMethods,
    showStyleQuiz: props.showStyleQuizAfterCompleteOrder,
  };

  return {
    ...flows,
    ...useSavedPayment(props.savedPayments, flows.runningFlow !== undefined, flows.clearError),
    ...usePlaceOrder({ orderReview, setPaymentError }),
    ...usePayPal({ orderReview, setPaymentError }),
    ...useKlarna({ orderReview, setPaymentError, updateBilling }),
    billing,
  };
}

export type PaymentStep = ReturnType<typeof useCheckoutPayment>;
