import type { FormikProps } from 'formik';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { AddressInput } from '@/features/address/AddressInput';
import { PhoneNumberField } from '@/features/address/PhoneNumberField';
import { fieldSettings, generateFormSchema } from '@/features/address/shippingAddressFields';
import { useAddressForm } from '@/features/address/useAddressForm';
import type { BillingFormValues } from '@/features/payment/types';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';

/** In the order of the screen, which is also the order of the focus. */
const initialValues: BillingFormValues = {
  firstName: '',
  lastName: '',
  phone: '',
  address1: '',
  address2: '',
  city: '',
  stateCode: '',
  postalCode: '',
};

const fieldTable = Object.fromEntries(
  Object.keys(initialValues).map((fieldName) => [fieldName, { fieldName, type: FormInputsTypes.input }]),
);

const validationSchema = generateFormSchema(true, false).omit(['title', 'email']);

/** The card holder's address. Its owner checks and reads it through `ref`. */
export function BillingAddressForm({ ref }: { ref: Ref<FormikProps<BillingFormValues>> }) {
  const form = useAddressForm({ initialValues, validationSchema, onSubmit: doNothing });
  const inputs = getInputRefs(fieldTable);
  useImperativeHandle(ref, () => form);

  const field = (name: keyof BillingFormValues) => ({
    submitBehavior: 'submit' as const,
    onSubmitEditing: () => focusNextField(inputs, name),
    ...fieldSettings[name],
    ...formikField(form, name),
    ref: inputs[name],
    // The messages wait for an attempt to pay.
    onBlur: undefined,
  });

  return (
    <View>
      <FormTextInput {...field('firstName')} />
      <FormTextInput {...field('lastName')} />
      <PhoneNumberField
        {...field('phone')}
        onBlur={() => form.values.phone && form.setFieldTouched('phone')}
      />
      <AddressInput
        {...field('address1')}
        title={string(keys.inputTitles.addressLine1)}
        handleSubmitEditingTextInput={(name) => focusNextField(inputs, name)}
      />
      <FormTextInput
        {...field('address2')}
        title={string(keys.inputTitles.addressLine2)}
        textContentType="streetAddressLine2"
        autoComplete="address-line2"
      />
      <FormTextInput {...field('city')} />
      <FormTextInput
        {...field('stateCode')}
        onBlur={() => form.setFieldValue('stateCode', form.values.stateCode.toUpperCase())}
      />
      <FormTextInput {...field('postalCode')} containerStyles={styles.last} />
    </View>
  );
}

const styles = StyleSheet.create({
  last: { marginBottom: 0 },
});
