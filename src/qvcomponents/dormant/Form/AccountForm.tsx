/*
 * Combines a described form with a submit button for the account forms. The specific form supplies
 * field types, default options and a button text; the caller's options are laid over the defaults.
 * `useFormSubmit` links the two halves: its ref goes to the form and its `submit` to the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/qvcomponents/Button/Button';
import { Form, type FormProps } from './Form';
import type { FieldsOptions } from './FormField';
import type { FieldsTypes } from './fieldTypes';
import type { FieldsStyleConfig } from './formStylesheet';
import { type SubmitProps, useFormSubmit } from './useFormSubmit';

/**
 * Shared by both states, so that an error changes the colour and not the shape.
 */
const textbox = { borderRadius: 15, fontSize: 12 };

const ROUNDED_FIELDS: FieldsStyleConfig = {
  textbox: { normal: { ...textbox, color: '#000' }, error: { ...textbox, color: '#7f0000' } },
  errorBlock: { fontSize: 11 },
};

/** All but `onSubmit` are read once. An entry of `fieldsOptions` replaces that field's options whole. */
export type AccountFormProps = SubmitProps & Pick<FormProps, 'value' | 'fieldsOptions' | 'fieldsStyleConfig'>;

interface Props extends AccountFormProps {
  fieldsTypes: FieldsTypes;
  defaultOptions: FieldsOptions;
  submitText: string;
}

/** What the forms that make or change an account have in common. */
export function AccountForm({ onSubmit, submitText, ...props }: Props) {
  const { form, submit } = useFormSubmit(onSubmit);
  // The state initializer runs once, so these objects keep their identity across renderings and
  // `Form` need not rebuild its memoized style sheet. The price is that a later `value` or option
  // from the owner has no effect. The style merge is shallow: a caller's `textbox` replaces the
  // rounded one whole, both states included.
  const [fields] = useState(() => ({
    value: props.value,
    fieldsTypes: props.fieldsTypes,
    fieldsOptions: { ...props.defaultOptions, ...props.fieldsOptions },
    fieldsStyleConfig: { ...ROUNDED_FIELDS, ...props.fieldsStyleConfig },
  }));

  return (
    <View>
      <Form ref={form} {...fields} />
      <Button title={submitText} onPress={submit} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { backgroundColor: '#867CDD', borderRadius: 5, borderColor: '#473BC7' },
});
