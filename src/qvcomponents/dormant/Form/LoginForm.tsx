/*
 * Shows an e-mail field and a password field above a submit button of its own. `useFormSubmit`
 * supplies the form reference and the press handler, so a press reads the form and calls the
 * owner's `onSubmit` only if a value comes back.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/qvcomponents/Button/Button';
import { tr, trKeys } from '@/qvcomponents/translations';
import type { AccountFormProps } from './AccountForm';
import { emailInput, passwordInput } from './commonFields';
import { Form, type FormProps } from './Form';
import { type FieldsOptions, FormLabelPosition } from './FormField';
import { type FieldsTypes, fieldTypes } from './fieldTypes';
import { useFormSubmit } from './useFormSubmit';

const texts = trKeys.keldane.loginForm;

/**
 * The password has the plain text type, so one character is enough here; the six-character minimum
 * belongs to `fieldTypes.password`.
 */
const FIELDS: FieldsTypes = {
  emailAddress: {
    ...fieldTypes.email,
    message: (text) => (text ? text + tr.string(texts.emailNotValid) : tr.string(texts.emailReq)),
  },
  password: fieldTypes.text,
};

/**
 * A function, so the translations are looked up when a form mounts and not when the module loads.
 */
const defaultOptions = (): FieldsOptions => ({
  emailAddress: {
    ...emailInput,
    label: tr.string(texts.email),
    placeholder: tr.string(texts.email),
    error: tr.string(texts.emailError),
    nextField: 'password',
  },
  password: {
    ...passwordInput(texts.password),
    placeholder: tr.string(texts.password),
    error: tr.string(texts.passwordError),
  },
});

interface LoginFormProps extends AccountFormProps, Pick<FormProps, 'labelPosition' | 'style'> {
  submitText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
}

export function LoginForm(props: LoginFormProps) {
  const { form, submit } = useFormSubmit(props.onSubmit);
  // Read at mount only; later changes to these props have no effect, while `onSubmit`, the button
  // text and the styles stay live. The owner's options replace a field's defaults as a whole:
  // passing `emailAddress: { label }` also drops its placeholder, error and `nextField`.
  const [fields] = useState(() => ({
    value: props.value,
    fieldsOptions: { ...defaultOptions(), ...props.fieldsOptions },
    fieldsStyleConfig: props.fieldsStyleConfig,
    labelPosition: props.labelPosition ?? FormLabelPosition.Inline,
  }));

  return (
    <View style={props.style}>
      <Form ref={form} fieldsTypes={FIELDS} {...fields} />
      <Button
        title={props.submitText ?? tr.string(texts.submit)}
        onPress={submit}
        style={props.submitButtonStyle}
      />
    </View>
  );
}
