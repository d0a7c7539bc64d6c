/*
 * Builds the one object that the payment step works with. The flows come first, because the
 * purchases report into their error setter; the purchases then serve cards, PayPal and Klarna
 * alike. The lock and the gift cards come in through the props, so the step shares their state
 * with its caller.
 */
import { useKlarna } from '@/features/payment/klarna/useKlarna';
import { usePayPal } from '@/features/payment/payPal/usePayPal';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { usePurchase } from '@/features/payment/usePurchase';
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { useShares } from './giftCards/useGiftCards';
import { type PaymentFlowsProps, usePaymentFlows } from './usePaymentFlows';
import { usePlaceOrder } from './usePlaceOrder';

/** The state of the payment step, with every way to pay wired into it. */
export function useCheckoutPayment(props: CheckoutPaymentProps & PaymentFlowsProps) {
  const openOrderReview = useOpenOrderReview({
    checkoutDeliveryMethods: props.checkoutDeliveryMethods,
    showStyleQuiz: props.showStyleQuizAfterCompleteOrder,
  });
  const flows = usePaymentFlows(props, openOrderReview);
  useShares(props.lock, props.giftCards);
  const { setPaymentError } = flows;
  const { addNotice, addChanges } = props.lock;
  const purchases = usePurchase({ openOrderReview, setPaymentError, addNotice, addChanges });

  // Later spreads win, so a handler with the same name as a member of the flows would replace it
  // without a type error.
  return {
    ...flows,
    addChanges,
    receivesMessages: props.receivesMessages,
    ...usePlaceOrder(purchases, props.giftCards),
    ...usePayPal(purchases),
    ...useKlarna({ ...purchases, setPaymentError }),
  };
}

export type PaymentStep = ReturnType<typeof useCheckoutPayment>;
