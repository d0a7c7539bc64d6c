/*
 * Configures `AccountForm` for a new account: name, e-mail address, and a password typed twice.
 * The types are built once at module load, the translated options and button text on each render.
 */
import { tr, trKeys } from '@/qvcomponents/translations';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { confirmationType, passwordInput, passwordType, personOptions, personTypes } from './commonFields';

const { form, errors, actions } = trKeys.keldane.registration;

/**
 * The confirmation names `password` as the entry to compare with, so that key must match the field
 * above it.
 */
const FIELDS = {
  ...personTypes(form),
  password: passwordType(errors.password),
  confirmPassword: confirmationType('password', errors.password.mismatch),
};

export function RegistrationForm(props: AccountFormProps) {
  return (
    <AccountForm
      {...props}
      fieldsTypes={FIELDS}
      defaultOptions={{
        ...personOptions(form),
        password: passwordInput(form.password.label, 'confirmPassword'),
        confirmPassword: passwordInput(form.confirmPassword.label),
      }}
      submitText={tr.string(actions.submit.actionBtn)}
    />
  );
}
