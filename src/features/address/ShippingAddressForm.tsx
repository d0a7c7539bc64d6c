/*
 * Draws the address fields with an optional save box and button, and turns what was entered into a
 * call of `onSubmit`. Formik, through `useAddressForm`, holds the values; the button and the
 * handle on `ref` run the same `submitForm`. Whether the address is to be saved and whether this
 * is the checkout decide both the schema and the fields drawn. A failed save comes back as a line
 * of text below the fields.
 */
import { type Ref, useCallback, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizeAddressFormValues } from '@/commerce/address/addressForm';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { useOnLeave } from '@/framework/session/useOnLeave';
import { AddressField, bindAddressField } from './AddressField';
import {
  FIELD_NAMES,
  fieldSettings,
  fieldTable,
  generateFormSchema,
  getStartValues,
  type ShippingAddressValues,
} from './shippingAddressFields';
import { useAddressForm } from './useAddressForm';

export interface ShippingAddressFormHandle {
  /** Shows every field's message or, when there is none, waits for `onSubmit`. */
  submitForm: () => Promise<unknown>;
}

interface ShippingAddressFormProps {
  ref?: Ref<ShippingAddressFormHandle>;
  /** Read once, when the form is first shown. */
  initialValues?: Partial<ShippingAddressValues>;
  enableSaveAddressCheckbox?: boolean;
  /** For a holder that draws the save-to-account box itself. */
  shouldSaveAddress?: boolean;
  /** Leaves out the e-mail, which the checkout knows already. */
  isCheckoutMode?: boolean;
  /**
   * Without the button a holder submits through `ref`.
   */
  hideButtonCTA?: boolean;
  /** Rejects when the address was not saved, and the form says so. */
  onSubmit: (values: ShippingAddressValues, saveToAccount: boolean) => Promise<void>;
  /** Gets what was typed when the form goes, unless its member's session has ended. */
  onLeave?: (values: ShippingAddressValues) => void;
}

export function ShippingAddressForm({ ref, isCheckoutMode = false, ...props }: ShippingAddressFormProps) {
  // Built by the initializer on the first render, so `form.dirty` goes on comparing with the same
  // start.
  const [initialValues] = useState(() => getStartValues(props.initialValues));
  const [isTicked, setTicked] = useState(false);
  // The holder's word wins over the tick, also when it is `false`; the tick counts where the prop
  // is left out.
  const saveToAccount = props.shouldSaveAddress ?? isTicked;

  const form = useAddressForm({
    initialValues,
    validationSchema: useMemo(
      () => generateFormSchema(isCheckoutMode, saveToAccount),
      [isCheckoutMode, saveToAccount],
    ),
    onSubmit: async (values) => {
      // Clears the message of the last attempt, which would otherwise stand there while the new
      // one is running.
      setFormError('', values);
      // The rejection ends here as a message, so the promise of `submitForm` is fulfilled even
      // when the save failed. A holder learns of success inside its own `onSubmit`, not by
      // awaiting the handle.
      await props
        .onSubmit(normalizeAddressFormValues(values), saveToAccount)
        .catch((error) => setFormError(explainFailure(error, string(keys.errors.saveAddress)), values));
    },
  });
  // Needs `form.values`, so it has to follow the form although `onSubmit` above uses its setter.
  // That works because `onSubmit` runs after the render has finished.
  const [formError, setFormError] = useFormError(form.values);
  const { submitForm } = form;
  useImperativeHandle(ref, () => ({ submitForm }), [submitForm]);

  // An unchanged form hands on nothing, so opening and leaving it does not pass its start values
  // off as typed ones.
  useOnLeave(() => form.dirty && props.onLeave?.(form.values));

  const inputRefs = getInputRefs(fieldTable);
  // The refs cover the whole field table, so the e-mail that the checkout does not draw has to be
  // skipped by name.
  const focusNext = useCallback(
    (name: string) => focusNextField(inputRefs, name, isCheckoutMode ? ['email'] : []),
    [inputRefs, isCheckoutMode],
  );

  // In the checkout, with nothing to save, 'title' and 'email' drop out and eight of the ten
  // fields remain. The conditions must match those of `generateFormSchema`, or a field that is not
  // drawn could block the save with a message nobody sees.
  const shownFields = FIELD_NAMES.filter(
    (name) => (name !== 'title' || saveToAccount) && (name !== 'email' || !isCheckoutMode),
  );

  return (
    <View>
      {shownFields.map((name) => (
        <AddressField
          key={name}
          {...bindAddressField(form, name)}
          settings={fieldSettings[name]}
          touchesOnBlur={name !== 'address2'}
          inputRef={inputRefs[name]}
          onReturn={focusNext}
        />
      ))}
      {props.enableSaveAddressCheckbox && (
        <Checkbox
          label={string(keys.checkout.saveShippingAddress)}
          checked={saveToAccount}
          style={styles.checkbox}
          onPress={() => setTicked(!saveToAccount)}
        />
      )}
      <ErrorLine message={formError} />
      {!props.hideButtonCTA && (
        <CTAButton text={string(keys.checkout.saveContinue)} enableLoading handleOnPress={submitForm} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  checkbox: { marginTop: -10, marginBottom: 10 },
});
