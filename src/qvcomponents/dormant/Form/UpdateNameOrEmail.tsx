/*
 * Configures `AccountForm` for changing a name or e-mail address, with the password as a further
 * required field. Types are built at module load, translated texts during render.
 */
import { tr, trKeys } from '@/qvcomponents/translations';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { passwordInput, passwordType, personOptions, personTypes } from './commonFields';

const { form, actions } = trKeys.keldane.updateNameOrEmail;

const FIELDS = { ...personTypes(form), password: passwordType(form.password.error) };

export function UpdateNameOrEmail(props: AccountFormProps) {
  return (
    <AccountForm
      {...props}
      fieldsTypes={FIELDS}
      defaultOptions={{ ...personOptions(form), password: passwordInput(form.password.label) }}
      submitText={tr.string(actions.submit.actionBtn)}
    />
  );
}
