/*
 * Shows the saved card that will pay, with its logo and expiry, and asks for the security code and
 * the billing address. The card comes in as a prop, while the code is typed into a form that
 * `usePaymentEntry` hands out, so this component holds no state of its own. Whoever submits the
 * payment reads the code from that shared form, not from here.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import type { PaymentCardRecord } from '@/commerce/records/payment';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { keys, string } from '@/foundation/i18n/i18n';
import { usePaymentEntry } from '@/screens/Checkout/payment/PaymentEntry';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import { BillingAddressSection } from './BillingAddressSection';
import { MAX_CVV_LENGTH } from './useSavedCard';

/** Paying with a card of the account, for which the shopper only types the security code. */
export function SavedCardPayment({ card = {} }: { card?: Partial<PaymentCardRecord> }) {
  // Any part of the card may be absent. The name needs both type and digits, and the expiry both
  // month and year, so a card known only in part leaves a line out and never shows half of one.
  const { cardType, numberLastDigits, expirationMonth, expirationYear } = card;
  const logo = getCreditCardImageSource(cardType);
  const { code } = usePaymentEntry();

  // The input stops at four digits whatever the card type. The minimum is a matter for `cvvSchema`
  // in `useSavedCard`: four for Amex, three otherwise.
  return (
    <View>
      <View style={paymentStyles.row}>
        <View>
          {!!cardType && !!numberLastDigits && (
            <Text style={paymentStyles.text}>
              {string(keys.myOrderDetails.paymentCard, { card: cardType, lastDigits: numberLastDigits })}
            </Text>
          )}
          {!!expirationMonth && !!expirationYear && (
            <Text style={paymentStyles.detail}>
              {string(keys.creditCard.expiresMonthYear, { month: expirationMonth, year: expirationYear })}
            </Text>
          )}
        </View>
        {logo && <Image source={logo} resizeMode="contain" style={paymentStyles.cardLogo} />}
      </View>
      <FormTextInput
        {...formikField(code, 'cvv')}
        required
        title={string(keys.inputTitles.cvv)}
        kind="securityCode"
        keyboardType="numeric"
        maxLength={MAX_CVV_LENGTH}
        returnKeyType="done"
        secureTextEntry
        containerStyles={styles.cvv}
        textInputContainerStyles={styles.cvvInput}
      />
      <BillingAddressSection />
    </View>
  );
}

const styles = StyleSheet.create({
  cvv: { marginTop: 16 },
  cvvInput: { width: 100 },
});
