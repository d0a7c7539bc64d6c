import { useKlarna } from '@/features/payment/klarna/useKlarna';
import { usePayPal } from '@/features/payment/payPal/usePayPal';
import { usePurchase } from '@/features/payment/usePurchase';
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getIsCartBopisOnly } from '@/state/selectors/cart';
import type { BillingOptions } from './types';
import { usePaymentFlows } from './usePaymentFlows';
import { usePlaceOrder } from './usePlaceOrder';
import { useSavedPayment } from './useSavedPayment';

/** The state of the payment step, with every way to pay wired into it. */
export function useCheckoutPayment(props: CheckoutPaymentProps) {
  const isCartBopisOnly = useAppSelector(getIsCartBopisOnly);
  const flows = usePaymentFlows(props);
  const { setPaymentError } = flows;
  const purchases = usePurchase({
    orderReview: {
      checkoutDeliveryMethods: props.checkoutDeliveryMethods,
      showStyleQuiz: props.showStyleQuizAfterCompleteOrder,
    },
    setPaymentError,
  });

  const billing: BillingOptions = {
    shippingAddress: props.savedAddress,
    billingAddressIsRequired:
      isCartBopisOnly ||
      props.isVirtualGiftCardOnlyCart ||
      !props.shippingAddressIsRequired ||
      props.skipDeliveryStep,
  };

  return {
    ...flows,
    ...useSavedPayment(props.savedPayments, flows.runningFlow !== undefined, flows.clearError),
    ...usePlaceOrder(purchases),
    ...usePayPal(purchases),
    ...useKlarna({ ...purchases, setPaymentError }),
    isOrderPlaced: purchases.isOrderPlaced,
    billing,
  };
}

export type PaymentStep = ReturnType<typeof useCheckoutPayment>;
