import { memo, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { countEndedSubmits, type Form } from '@/components/FormTextInput/formikField';
import type { FormTextInputProps, SetFormField } from '@/components/FormTextInput/types';
import { AddressInput } from './AddressInput';
import { PhoneNumberField } from './PhoneNumberField';

/** Binds an `AddressField` to a form. */
export const bindAddressField = <Name extends string>(
  form: Form<Partial<Record<Name, string>>> & { values: Record<Name | 'address2', string> },
  name: Name,
) => ({
  name,
  value: form.values[name],
  secondLine: name === 'address1' ? form.values.address2 : undefined,
  error: form.touched[name] ? form.errors[name] : undefined,
  endedSubmits: countEndedSubmits(form),
  setFormField: form.setFieldValue,
  setFieldTouched: form.setFieldTouched,
});

interface AddressFieldProps {
  name: string;
  settings: FormTextInputProps;
  /** False for a field whose message waits for a submit. */
  touchesOnBlur?: boolean;
  value: string;
  /** For the street, whose end may belong there. */
  secondLine?: string;
  /** Given once the field has been touched. */
  error?: string;
  endedSubmits?: number;
  inputRef?: Ref<TextInput>;
  setFormField: SetFormField;
  setFieldTouched: (name: string) => unknown;
  onReturn: (name: string) => void;
}

/** Takes plain values and stable functions, so that a keystroke redraws one field and not ten. */
export const AddressField = memo(function AddressField({
  name,
  settings,
  touchesOnBlur = true,
  value,
  secondLine,
  error,
  endedSubmits,
  inputRef,
  setFormField,
  setFieldTouched,
  onReturn,
}: AddressFieldProps) {
  const onBlur = () => {
    if (touchesOnBlur) setFieldTouched(name);
  };

  const field = {
    submitBehavior: 'submit' as const,
    ...settings,
    ref: inputRef,
    formFieldName: name,
    value,
    errorsMessage: error,
    touched: Boolean(error),
    endedSubmits,
    setFormField,
    onBlur,
  };

  if (name === 'address1')
    return <AddressInput {...field} secondLine={secondLine} handleSubmitEditingTextInput={onReturn} />;
  if (name === 'phone') return <PhoneNumberField {...field} onSubmitEditing={() => onReturn(name)} />;
  return <FormTextInput {...field} onSubmitEditing={() => onReturn(name)} />;
});
