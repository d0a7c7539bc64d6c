/*
 * Chooses which view of the payment step to draw. One step object, built by useCheckoutPayment
 * from the props and from what usePaymentEntry holds, serves both views. The express view needs a
 * ready wallet and no gift card; otherwise the regular view is drawn.
 */
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { useWaysToPay } from '@/screens/Checkout/useWaysToPay';
import { useAppSelector } from '@/state/hooks';
import { getPaymentGitCard } from '@/state/selectors/cart';
import { ExpressPayment } from './ExpressPayment';
import { getKlarnaPaymentIsAvailable } from './getAdditionalPaymentMethods';
import { usePaymentEntry } from './PaymentEntry';
import { RegularPayment } from './RegularPayment';
import { useCheckoutPayment } from './useCheckoutPayment';

/** The last step of checkout. */
export function CheckoutPayment(props: CheckoutPaymentProps) {
  useWaysToPay();
  const { typed, giftCards } = usePaymentEntry();
  const step = useCheckoutPayment({ ...props, typed, giftCards });
  const klarnaPaymentIsAvailable = useAppSelector(getKlarnaPaymentIsAvailable);
  // It would pay unseen: only the regular view shows it.
  const hasGiftCard = useAppSelector((state) => Boolean(getPaymentGitCard(state)));
  const isExpressKlarna = props.expressKlarnaReady && klarnaPaymentIsAvailable;

  // Dismisses both wallets, whichever is shown: with both ready, dropping Klarna alone would bring
  // up the express view again, now for PayPal.
  const editExpressPaymentMethod = () => {
    props.dismissExpressKlarna();
    props.dismissExpressPayPal();
    step.clearError();
  };

  if (!hasGiftCard && (isExpressKlarna || props.expressPayPalReady)) {
    // Klarna wins when both wallets are ready.
    const wallet = isExpressKlarna ? 'klarna' : 'payPal';
    return <ExpressPayment step={step} wallet={wallet} onEdit={editExpressPaymentMethod} />;
  }
  return <RegularPayment step={step} />;
}
