/*
 * Renders one field of a shipping address, choosing the street, phone or plain input by its name.
 * The props they share are gathered once in `field`, and edits, blurs and returns are reported to
 * the parent, which holds the values.
 */
import { memo, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { SetFormField } from '@/components/FormTextInput/types';
import { AddressInput } from './AddressInput';
import { PhoneNumberField } from './PhoneNumberField';
import { fieldSettings, type ShippingFieldName } from './shippingAddressFields';

interface ShippingAddressFieldProps {
  name: ShippingFieldName;
  value: string;
  /** Given once the field has been touched. */
  error?: string;
  endedSubmits?: number;
  inputRef?: Ref<TextInput>;
  setFormField: SetFormField;
  setFieldTouched: (name: string) => unknown;
  /**
   * Return does not blur the field, given the `submit` behaviour, so moving the focus on is left
   * to this function.
   */
  onReturn: (name: string) => void;
}

/** Takes plain values and stable functions, so that a keystroke redraws one field and not ten. */
export const ShippingAddressField = memo(function ShippingAddressField({
  name,
  value,
  error,
  endedSubmits,
  inputRef,
  setFormField,
  setFieldTouched,
  onReturn,
}: ShippingAddressFieldProps) {
  const onBlur = () => {
    // Leaving the field turns "pa" into "PA" in the form, so typing itself is not altered.
    if (name === 'stateCode') setFormField(name, value.toUpperCase());
    if (name !== 'address2') setFieldTouched(name);
  };

  // The settings for the name may override `submitBehavior`, but not the value, error or handlers,
  // which come after them.
  const field = {
    submitBehavior: 'submit' as const,
    ...fieldSettings[name],
    ref: inputRef,
    formFieldName: name,
    value,
    errorsMessage: error,
    touched: Boolean(error),
    endedSubmits,
    setFormField,
    onBlur,
  };

  // The street takes `onReturn` through a prop of its own, because `AddressInput` first closes an
  // open suggestion list and moves on after a delay.
  if (name === 'address1') return <AddressInput {...field} handleSubmitEditingTextInput={onReturn} />;
  if (name === 'phone')
    return <PhoneNumberField {...field} closable onSubmitEditing={() => onReturn(name)} />;
  return <FormTextInput {...field} onSubmitEditing={() => onReturn(name)} />;
});
