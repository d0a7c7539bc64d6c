/*
 * Draws the billing address fields from one table of settings, which also fixes their names and
 * order. Values and errors live in the form passed in, so this component keeps none of its own.
 * The return key hands the field's name to focusNextField along with the refs. Leaving a field
 * marks it as touched only for a phone number that isn't empty.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { AddressField, bindAddressField } from '@/features/address/AddressField';
import type { BillingFormValues } from '@/features/payment/types';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { SECOND_ADDRESS_LINE } from '@/platform/keyboard/secondAddressLine';
import { billingFields, type useBillingAddress } from './useBillingAddress';

/** The fields of a shipping address, of which some are worded otherwise here. */
const SETTINGS: Record<keyof BillingFormValues, FormTextInputProps> = {
  ...billingFields,
  address1: { ...billingFields.address1, title: string(keys.inputTitles.addressLine1) },
  address2: {
    ...billingFields.address2,
    title: string(keys.inputTitles.addressLine2),
    textContentType: 'streetAddressLine2',
    autoComplete: SECOND_ADDRESS_LINE,
  },
  postalCode: { ...billingFields.postalCode, containerStyles: { marginBottom: 0 } },
};

/**
 * Follows the key order of billingFields: a key overridden after the spread keeps its original
 * place, so rewording address1 doesn't move it. A reordering there shows up here.
 */
const NAMES = Object.keys(SETTINGS) as (keyof BillingFormValues)[];
/**
 * Built once at load, so getInputRefs gets the same object on every render.
 */
const FIELDS = mapValues(SETTINGS, (_, fieldName) => ({ fieldName, type: FormInputsTypes.input }));

/** The card holder's address. */
export function BillingAddressForm({ form }: Pick<ReturnType<typeof useBillingAddress>, 'form'>) {
  const inputRefs = getInputRefs(FIELDS);
  // Keeps its identity for as long as inputRefs does, so the fields aren't handed a new onReturn
  // on each keystroke.
  const focusNext = useCallback((name: string) => focusNextField(inputRefs, name), [inputRefs]);

  return (
    <View>
      {NAMES.map((name) => (
        <AddressField
          key={name}
          {...bindAddressField(form, name)}
          settings={SETTINGS[name]}
          // The other messages wait for an attempt to pay.
          touchesOnBlur={name === 'phone' && form.values.phone !== ''}
          inputRef={inputRefs[name]}
          onReturn={focusNext}
        />
      ))}
    </View>
  );
}
