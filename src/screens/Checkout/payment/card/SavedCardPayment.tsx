import { useFormik } from 'formik';
import { useImperativeHandle } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { string as text } from 'yup';
import type { OrderParts } from '@/commerce/orders/orderParts';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import type { PaymentCardRecord } from '@/commerce/records/payment';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { checkForm } from '@/foundation/forms/checkForm';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { atLeast, atMost, defineSchema, inOrder } from '@/foundation/validation/fieldRules';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import type { CardBlockProps, CardOrder } from '@/screens/Checkout/payment/types';
import { BillingAddressSection } from './BillingAddressSection';
import { useBillingAddress } from './useBillingAddress';

interface SavedCardPaymentProps extends CardBlockProps {
  card?: PaymentCardRecord;
  handlePlaceWithToken: (order: CardOrder, cvv: string) => Promise<void>;
}

const MAX_CVV_LENGTH = 4;

const cvvSchema = (cardType?: string) =>
  defineSchema({
    cvv: inOrder(text().required(errorMessages.cvvRequired), [
      cardType === PaymentCardType.amex
        ? atLeast(4, errorMessages.cvvMinLengthAmex)
        : atLeast(3, errorMessages.cvvMinLength),
      atMost(MAX_CVV_LENGTH, errorMessages.cvvMaxLength),
    ]),
  });

/** Paying with a card of the account, for which the shopper only types the security code. */
export function SavedCardPayment({ ref, card, handlePlaceWithToken, ...props }: SavedCardPaymentProps) {
  const { cardType, numberLastDigits, expirationMonth, expirationYear } = card ?? {};
  const logo = getCreditCardImageSource(cardType);
  const billing = useBillingAddress(props.billing);
  const form = useFormik({
    initialValues: { cvv: '' },
    validationSchema: () => cvvSchema(cardType),
    onSubmit: doNothing,
  });

  async function handleSavePayment(approved: OrderParts) {
    const [isCodeValid, address] = await Promise.all([checkForm(form), billing.readBilling()]);
    if (isCodeValid && address) await handlePlaceWithToken({ approved, billing: address }, form.values.cvv);
  }

  useImperativeHandle(ref, () => ({ readBilling: billing.readBilling, handleSavePayment }));

  return (
    <View>
      <View style={paymentStyles.row}>
        <View>
          {!!cardType && !!numberLastDigits && (
            <Text style={paymentStyles.text}>
              {string(keys.myOrderDetails.paymentCard, { card: cardType, lastDigits: numberLastDigits })}
            </Text>
          )}
          <Text style={paymentStyles.detail}>
            {string(keys.creditCard.expiresMonthYear, {
              month: expirationMonth ?? '',
              year: expirationYear ?? '',
            })}
          </Text>
        </View>
        {logo && <Image source={logo} resizeMode="contain" style={paymentStyles.cardLogo} />}
      </View>
      <FormTextInput
        {...formikField(form, 'cvv')}
        required
        title={string(keys.inputTitles.cvv)}
        keyboardType="numeric"
        maxLength={MAX_CVV_LENGTH}
        returnKeyType="done"
        secureTextEntry
        containerStyles={styles.cvv}
        textInputContainerStyles={styles.cvvInput}
      />
      <BillingAddressSection billing={billing} />
    </View>
  );
}

const styles = StyleSheet.create({
  cvv: { marginTop: 16 },
  cvvInput: { width: 100 },
});
