/*
 * Submits the create-account form as a sign-in attempt and turns a rejection into an error tied to
 * the submitted address.
 */
import { useSignInAttempt } from '@/features/signIn/flow/useSignInAttempt';
import { useForm } from '@/foundation/forms/useForm';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { keyboard } from '@/platform/keyboard/keyboard';
import type { RegistrationForm } from '@/state/account/createAccount';
import { joinFormConfig } from './joinFormConfig';

export interface JoinFormOptions {
  /** Rejects with the backend's text when it refused the account, and with anything else otherwise. */
  createAccount: (form: RegistrationForm) => Promise<unknown>;
  handleCreateAccountError?: () => void;
}

export function useJoinForm({ createAccount, handleCreateAccountError }: JoinFormOptions) {
  const attemptSignIn = useSignInAttempt();

  const form = useForm({
    ...joinFormConfig,
    async onSubmit(values) {
      keyboard.dismiss();
      // setFormError is declared further down, which works because onSubmit runs after the hook
      // has returned. Clearing first keeps an old error from standing during the new attempt.
      setFormError('', values.email);
      try {
        // The backend needs a last name, and the form asks for none.
        await attemptSignIn((isOvertaken) => createAccount({ ...values, lastName: ' ', isOvertaken }));
      } catch (refusal) {
        // A string is the backend's refusal and blames the address; an Error from an outage gets
        // the common text. Failures of an overtaken attempt don't arrive here, since
        // useSignInAttempt records them instead.
        const reason = typeof refusal === 'string' ? keys.errors.registerEmail : keys.errors.common;
        setFormError(string(reason), values.email);
        handleCreateAccountError?.();
      }
    },
  });
  const { email } = form.values;
  const [formError, setFormError] = useFormError(email);

  return { form, formError, clearFormError: () => setFormError('', email) };
}
