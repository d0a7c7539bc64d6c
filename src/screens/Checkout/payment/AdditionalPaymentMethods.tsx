/*
 * Offers the ways to pay that need no typed card, below the card form's "or" line. The selector
 * decides which of them appear, and the payment step decides whether they may be pressed and runs
 * them. Each press goes through the step's run under the name of its flow, and a failure of any of
 * them shows in the one digital error line above the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { PaymentInstruments } from '@/commerce/records/payment';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { ApplePayContainer } from '@/features/payment/applePay/ApplePayContainer';
import { KlarnaEstimatedDetails } from '@/features/payment/klarna/KlarnaEstimatedDetails';
import { PaymentErrorTypes } from '@/features/payment/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { useAppSelector } from '@/state/hooks';
import { getAdditionalPaymentMethods } from './getAdditionalPaymentMethods';
import { usePaymentEntry } from './PaymentEntry';
import { paymentStyles } from './paymentStyles';
import type { PaymentStep } from './useCheckoutPayment';

export function AdditionalPaymentMethods({ step }: { step: PaymentStep }) {
  const { billing } = usePaymentEntry();
  // Compared entry by entry, so a new array with the same methods causes no new drawing.
  const methods = useAppSelector(getAdditionalPaymentMethods, shallowEqual);
  // One flag holds back all the buttons together, while runningFlow puts the loading sign only on
  // the PayPal or Klarna button whose flow runs.
  const { runningFlow, run, isHeldBack: disabled } = step;
  // Leaves out the divider and the error line too, as there is nothing to choose between. The
  // hooks stand above this return because their order must be the same at every drawing.
  if (methods.length === 0) return null;

  return (
    <View>
      <View style={styles.or}>
        <View style={styles.rule} />
        <BrandText style={paymentStyles.label}>{string(keys.checkout.or)}</BrandText>
        <View style={styles.rule} />
      </View>
      <ErrorLine message={step.errorAt(PaymentErrorTypes.DIGITAL)} />
      <View style={styles.buttons}>
        {methods.includes(PaymentInstruments.APPLE_PAY) && (
          <ApplePayContainer
            isRounded
            disabled={disabled}
            runAlone={(flow) => run('applePay', flow)}
            addChanges={step.addChanges}
            smsOptIn={step.receivesMessages}
          />
        )}
        {methods.includes(PaymentInstruments.PAYPAL) && (
          <CTAButton
            type={CTAButtonTypes.paypal}
            text={string(keys.checkoutBtns.payPal)}
            disabled={disabled}
            activeDisabledStyles
            loading={runningFlow === 'payPal'}
            handleOnPress={() => run('payPal', step.handlePlaceWithPayPal)}
          />
        )}
        {methods.includes(PaymentInstruments.KLARNA) && (
          <>
            <CTAButton
              type={CTAButtonTypes.klarna}
              text={string(keys.checkoutBtns.klarna)}
              disabled={disabled}
              activeDisabledStyles
              loading={runningFlow === 'klarna'}
              handleOnPress={() =>
                run('klarna', (approved) => step.handleUseKlarnaPayment(approved, billing.readBilling))
              }
            />
            <KlarnaEstimatedDetails />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 20 },
  rule: { flex: 1, height: 1, backgroundColor: palette.borderTertiary },
  buttons: { gap: 10 },
});
