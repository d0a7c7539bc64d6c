/*
 * Turns one payment method into its entry in the sheet: a button, for some methods with details
 * around it, or nothing. The flows themselves belong to the CheckoutChoices passed in; an entry
 * hands its press to them and reads back which one is running. The entries share that value, so a
 * running flow shows its spinner on its own button and disables the others too.
 */
import { StyleSheet } from 'react-native';
import { PaymentMethods } from '@/commerce/payments/types';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes, CTAButtonTypesSpinner } from '@/components/CTAButton/types';
import { ApplePayController } from '@/features/payment/applePay/ApplePayController';
import type { ApplePayFlow } from '@/features/payment/applePay/useApplePay';
import { KlarnaEstimatedDetails } from '@/features/payment/klarna/KlarnaEstimatedDetails';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { buttonRadius } from '@/foundation/theme/styles/buttonStyles';
import { useAppSelector } from '@/state/hooks';
import { getTotal } from '@/state/selectors/cart';
import { buttonStyles, CHECKOUT_BUTTON_INDENT } from './buttonStyles';
import { CreditCardsHint } from './CreditCardsHint';
import type { CheckoutChoices } from './useCheckoutChoices';
import type { PaymentSheet } from './usePaymentSheet';

interface PaymentChoiceProps {
  paymentType: PaymentMethods;
  choices: CheckoutChoices;
  applePay: ApplePayFlow;
  sheet: PaymentSheet;
  /** Something in the bag has to be corrected first. */
  isHeldBack: boolean;
}

/** One entry of the sheet of payment choices. */
export function PaymentChoice({ paymentType, choices, applePay, sheet, isHeldBack }: PaymentChoiceProps) {
  const total = useAppSelector(getTotal);
  // Compared with undefined instead of tested for truth, so a flow run under PaymentMethods.Empty
  // holds the buttons back whatever that value is.
  const disabled = isHeldBack || choices.running !== undefined;
  const expressButton: CTAButtonProps = {
    disabled,
    loading: choices.running === paymentType,
    typeSpinner: CTAButtonTypesSpinner.black,
    style: buttonStyles.button,
  };

  switch (paymentType) {
    // The flow's own isProcessing is overridden, as the spread comes first. The spinner thus
    // follows the same running value as the other entries.
    case PaymentMethods.ApplePay:
      return (
        <ApplePayController
          applePay={{ ...applePay, isProcessing: choices.running === paymentType }}
          disabled={disabled}
          buttonContainerStyles={[buttonStyles.button, styles.applePay]}
        />
      );
    case PaymentMethods.PayPal:
      return (
        <CTAButton
          {...expressButton}
          type={CTAButtonTypes.paypal}
          text={string(keys.checkoutBtns.payPal)}
          handleOnPress={choices.payWithPayPal}
        />
      );
    // Klarna's information also goes through runAlone, so no payment can start while the sheet
    // makes way for it. It runs under Empty, which matches no button: they are disabled, but none
    // shows a spinner.
    case PaymentMethods.Klarna:
      return (
        <>
          <CTAButton
            {...expressButton}
            type={CTAButtonTypes.klarnaSecondary}
            text={string(keys.checkoutBtns.klarna)}
            dtActionName={string(keys.dtCustomActions.klarnaSelected)}
            handleOnPress={choices.payWithKlarna}
          />
          <KlarnaEstimatedDetails
            containerStyles={styles.estimate}
            makeWayFor={(showInfo) =>
              choices.runAlone(PaymentMethods.Empty, () => sheet.makeWayFor(showInfo))
            }
          />
        </>
      );
    // The heldBack style depends on the bag alone. While another choice is running, this button is
    // disabled without it.
    case PaymentMethods.Checkout:
      return (
        <>
          <CreditCardsHint />
          <CTAButton
            text={getBrandObject({
              vevozadurodu: string(keys.checkoutBtns.checkout),
              tamsel: `${string(keys.checkoutBtns.choosePayment)} ${getStringPrice(total)}`,
            })}
            dtActionName={string(keys.dtCustomActions.checkout)}
            disabled={disabled}
            loading={choices.running === paymentType}
            style={[buttonStyles.button, isHeldBack && buttonStyles.heldBack]}
            handleOnPress={choices.checkOut}
          />
        </>
      );
    // The bar filters this value out beforehand; the case completes the switch and draws nothing
    // should one come through.
    case PaymentMethods.Empty:
      return null;
  }
}

const styles = StyleSheet.create({
  applePay: { borderRadius: buttonRadius },
  estimate: { marginBottom: 2 * CHECKOUT_BUTTON_INDENT },
});
