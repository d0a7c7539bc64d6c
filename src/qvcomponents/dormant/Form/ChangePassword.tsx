/*
 * Asks for the current password, a new one and its confirmation, and leaves state, layout and
 * submitting to `AccountForm`.
 */
import { tr, trKeys } from '@/qvcomponents/translations';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { confirmationType, passwordInput, passwordType } from './commonFields';

const { form, actions } = trKeys.keldane.changePassword;

/**
 * 'newPassword' names the field to compare with, so it must change together with that key, as must
 * the names that `passwordInput` gets as next fields.
 */
const FIELDS = {
  currentPassword: passwordType(form.errors.password),
  newPassword: passwordType(form.errors.password),
  confirmPassword: confirmationType('newPassword', form.errors.password.mismatch),
};

export function ChangePassword(props: AccountFormProps) {
  return (
    <AccountForm
      {...props}
      fieldsTypes={FIELDS}
      defaultOptions={{
        currentPassword: passwordInput(form.currentPassword.label, 'newPassword'),
        newPassword: passwordInput(form.newPassword.label, 'confirmPassword'),
        confirmPassword: passwordInput(form.confirmPassword.label),
      }}
      submitText={tr.string(actions.submit.actionBtn)}
    />
  );
}
