/*
 * Draws the payment step for one wallet: its name and logo, an error of the digital kind, and the
 * footer. A press on the footer's button goes through step.run with the wallet's name and the
 * handler that matches it, and the running flow comes back through step as the loading state. The
 * note about approving again follows the cart in the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { findPayment, isApprovedPayPal, isCurrentApproval } from '@/commerce/payments/walletPayments';
import { PaymentInstruments } from '@/commerce/records/payment';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { PaymentErrorTypes } from '@/features/payment/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { EditLink } from '@/screens/Checkout/EditLink';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import type { AppState } from '@/state/types';
import { CheckoutPaymentFooter } from './CheckoutPaymentFooter';
import { paymentStyles } from './paymentStyles';
import type { PaymentStep } from './useCheckoutPayment';

interface ExpressPaymentProps {
  step: PaymentStep;
  wallet: 'payPal' | 'klarna';
  onEdit: () => void;
}

const LOGOS = { payPal: assetsImages.paypal, klarna: assetsImages.KlarnaLogo };

/** PayPal tells the address, and so the tax, only once the shopper has approved. Asked again, they may not approve. */
function getMustApproveAgain(state: AppState): boolean {
  // Both checks must pass for false. A payment that is approved but not current for this cart
  // gives !true || !false, which is true, so the note is shown. The second check runs only for an
  // approved payment.
  const cart = getCart(state);
  const payment = findPayment(cart, PaymentInstruments.PAYPAL);
  return !isApprovedPayPal(payment) || !isCurrentApproval(payment, cart);
}

/** The step of a checkout that began with an express button: the way to pay is already chosen. */
export function ExpressPayment({ step, wallet, onEdit }: ExpressPaymentProps) {
  const placeOrder = wallet === 'klarna' ? step.handlePlaceWithKlarna : step.handlePlaceWithExpressPayPal;
  // Counts a flow of any kind, not just this wallet's. While one runs, the edit link is hidden, so
  // the shopper can't leave this view through it halfway through a payment.
  const isPaying = step.runningFlow !== undefined;
  // Runs for Klarna too, because a hook can't be called conditionally; the wallet is tested where
  // the note is drawn.
  const mustApproveAgain = useAppSelector(getMustApproveAgain);

  return (
    <View>
      {!isPaying && <EditLink label={string(keys.accessibilityLabels.editPayment)} onPress={onEdit} />}
      <ErrorLine message={step.errorAt(PaymentErrorTypes.DIGITAL)} />
      <View style={[paymentStyles.row, styles.wallet]}>
        <Text style={paymentStyles.text}>{string(keys.checkoutBtns[wallet])}</Text>
        <Image source={LOGOS[wallet]} contentFit="contain" contentPosition="right" style={styles.logo} />
      </View>
      {wallet === 'payPal' && mustApproveAgain && (
        <Text style={[paymentStyles.detail, styles.note]}>{string(keys.checkout.approveAgain)}</Text>
      )}
      <CheckoutPaymentFooter
        step={step}
        loading={isPaying}
        onPressPlaceOrder={() => step.run(wallet, placeOrder)}
      />
    </View>
  );
}

/**
 * Both logos share a box of 72 by 22. They are fitted inside it and held to the right, so their
 * right edges line up whatever their proportions.
 */
const styles = StyleSheet.create({
  wallet: { padding: 16, borderWidth: 1, borderColor: palette.borderTertiary },
  note: { marginTop: 12 },
  logo: { width: 72, height: 22 },
});
