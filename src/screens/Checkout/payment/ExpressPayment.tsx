import { Image, StyleSheet, Text, View } from 'react-native';
import { PaymentErrorTypes } from '@/features/payment/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { EditLink } from '@/screens/Checkout/EditLink';
import { CheckoutPaymentFooter } from './CheckoutPaymentFooter';
import { PaymentErrorLine } from './PaymentErrorLine';
import { paymentStyles } from './paymentStyles';
import type { PaymentStep } from './useCheckoutPayment';

interface ExpressPaymentProps {
  step: PaymentStep;
  wallet: 'payPal' | 'klarna';
  onEdit: () => void;
}

const LOGOS = { payPal: assetsImages.paypal, klarna: assetsImages.KlarnaLogo };

/** The step of a checkout that began with an express button: the way to pay is already chosen. */
export function ExpressPayment({ step, wallet, onEdit }: ExpressPaymentProps) {
  const placeOrder = wallet === 'klarna' ? step.handlePlaceWithKlarna : step.handlePlaceWithExpressPayPal;
  const isPaying = step.runningFlow !== undefined;

  return (
    <View>
      {!isPaying && <EditLink label={string(keys.accessibilityLabels.editPayment)} onPress={onEdit} />}
      <PaymentErrorLine paymentError={step.paymentError} type={PaymentErrorTypes.DIGITAL} />
      <View style={[paymentStyles.row, styles.wallet]}>
        <Text style={paymentStyles.text}>{string(keys.checkoutBtns[wallet])}</Text>
        <Image source={LOGOS[wallet]} resizeMode="contain" style={styles.logo} />
      </View>
      <CheckoutPaymentFooter
        disabled={step.isHeldBack}
        loading={isPaying}
        onPressPlaceOrder={() => step.run(wallet, placeOrder)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wallet: { padding: 16, borderWidth: 1, borderColor: palette.borderTertiary },
  logo: { width: 72, height: 22 },
});
