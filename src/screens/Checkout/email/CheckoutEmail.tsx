import { useFormik } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { DeliveryOption } from '@/commerce/records/store';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { EditLink } from '@/screens/Checkout/EditLink';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { updateShippingAddress } from '@/state/cart/shipping';
import { useAppDispatch } from '@/state/hooks';

const validationSchema = defineSchema({ email: regexSchemaPresets().email });

interface CheckoutEmailProps {
  /** What the field starts with. */
  email: string;
  /** The e-mail that the basket holds. */
  customerInfoEmail?: string;
  skipDeliveryStep: boolean;
  setCustomerInfo: (email: string) => Promise<void>;
  handleSetPreselectedCustomerEmail: () => void;
}

/** The first step of a checkout in which nothing is shipped. */
export function CheckoutEmail({ customerInfoEmail, skipDeliveryStep, ...props }: CheckoutEmailProps) {
  const dispatch = useAppDispatch();
  const [isEditing, setEditing] = useState(!customerInfoEmail);

  const moveOn = useEffectEvent(() => {
    if (customerInfoEmail) props.handleSetPreselectedCustomerEmail();
  });
  useEffect(() => moveOn(), []);

  const save = async (email: string) => {
    await props.setCustomerInfo(email);
    if (skipDeliveryStep) {
      // With nothing to ship, the home shipment still needs a country to be priced in.
      const address = { countryCode: COUNTRY_CODE };
      const cart = await updateShippingAddress(dispatch, { shipmentId: DeliveryOption.Home, address });
      await calculateBasket(dispatch, cart.id, WITH_SHIPPING_PRICES);
    }
    setEditing(false);
  };

  const form = useFormik({
    initialValues: { email: props.email },
    validationSchema,
    onSubmit: ({ email }) => save(email).catch(reportFailure),
  });

  return (
    <View>
      {!!customerInfoEmail && (
        <EditLink label={string(keys.accessibilityLabels.editEmail)} onPress={() => setEditing(!isEditing)} />
      )}
      {isEditing || !customerInfoEmail ? (
        <>
          <FormTextInput
            {...formikField(form, 'email')}
            title={string(keys.inputTitles.email)}
            required
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            trimValueOnEventChangText
          />
          <CTAButton
            text={string(keys.checkout.saveContinue)}
            enableLoading
            handleOnPress={form.submitForm}
          />
        </>
      ) : (
        <View style={checkoutStyles.card}>
          <Text style={checkoutStyles.strong}>{customerInfoEmail}</Text>
        </View>
      )}
    </View>
  );
}
