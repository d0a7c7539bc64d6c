import { toCart } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getPaymentGitCard } from '@/state/selectors/cart';
import { ExpressPayment } from './ExpressPayment';
import { getKlarnaPaymentIsAvailable } from './getAdditionalPaymentMethods';
import { RegularPayment } from './RegularPayment';
import { useCheckoutPayment } from './useCheckoutPayment';

/** The last step of checkout. */
export function CheckoutPayment(props: CheckoutPaymentProps) {
  const step = useCheckoutPayment(props);
  const klarnaPaymentIsAvailable = useAppSelector(getKlarnaPaymentIsAvailable);
  // It would pay unseen: only the regular view shows it.
  const hasGiftCard = useAppSelector((state) => Boolean(getPaymentGitCard(state)));
  const isExpressKlarna = props.expressKlarnaReady && klarnaPaymentIsAvailable;
  const { open } = useNavigator();

  // A shopper who changed tabs during the order has had its confirmation there.
  useComponentDidAppear(props.componentId, () => {
    if (step.isOrderPlaced()) void open(...toCart());
  });

  const editExpressPaymentMethod = () => {
    props.dismissExpressKlarna();
    props.dismissExpressPayPal();
    step.clearError();
  };

  if (!hasGiftCard && (isExpressKlarna || props.expressPayPalReady)) {
    const wallet = isExpressKlarna ? 'klarna' : 'payPal';
    return <ExpressPayment step={step} wallet={wallet} onEdit={editExpressPaymentMethod} />;
  }
  return (
    <RegularPayment
      step={step}
      componentId={props.componentId}
      enableSavedPayments={props.savedPayments.length > 0}
    />
  );
}
