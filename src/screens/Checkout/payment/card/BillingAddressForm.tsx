import type { FormikProps } from 'formik';
import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import { type Ref, useCallback, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { countEndedSubmits } from '@/components/FormTextInput/formikField';
import { AddressField } from '@/features/address/AddressField';
import { fieldSettings, generateFormSchema } from '@/features/address/shippingAddressFields';
import { useAddressForm } from '@/features/address/useAddressForm';
import type { BillingFormValues } from '@/features/payment/types';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';

/** Nobody saves this address, or writes to it. */
const NOT_ASKED = ['title', 'email'] as const;

/** The fields of a shipping address, of which some are worded otherwise here. */
const SETTINGS = {
  ...omit(fieldSettings, NOT_ASKED),
  address1: { ...fieldSettings.address1, title: string(keys.inputTitles.addressLine1) },
  address2: {
    ...fieldSettings.address2,
    title: string(keys.inputTitles.addressLine2),
    textContentType: 'streetAddressLine2',
    autoComplete: 'address-line2',
  },
  postalCode: { ...fieldSettings.postalCode, containerStyles: { marginBottom: 0 } },
} satisfies Partial<typeof fieldSettings>;

const NAMES = Object.keys(SETTINGS) as (keyof typeof SETTINGS)[];
const FIELDS = mapValues(SETTINGS, (_, fieldName) => ({ fieldName, type: FormInputsTypes.input }));
const initialValues: BillingFormValues = mapValues(SETTINGS, () => '');
const validationSchema = generateFormSchema(true, false).omit([...NOT_ASKED]);

/** The card holder's address. Its owner checks and reads it through `ref`. */
export function BillingAddressForm({ ref }: { ref: Ref<FormikProps<BillingFormValues>> }) {
  const form = useAddressForm({ initialValues, validationSchema, onSubmit: doNothing });
  useImperativeHandle(ref, () => form);
  const inputRefs = getInputRefs(FIELDS);
  const focusNext = useCallback((name: string) => focusNextField(inputRefs, name), [inputRefs]);

  return (
    <View>
      {NAMES.map((name) => (
        <AddressField
          key={name}
          name={name}
          settings={SETTINGS[name]}
          // The other messages wait for an attempt to pay.
          touchesOnBlur={name === 'phone' && form.values.phone !== ''}
          value={form.values[name]}
          error={form.touched[name] ? form.errors[name] : undefined}
          endedSubmits={countEndedSubmits(form)}
          inputRef={inputRefs[name]}
          setFormField={form.setFieldValue}
          setFieldTouched={form.setFieldTouched}
          onReturn={focusNext}
        />
      ))}
    </View>
  );
}
