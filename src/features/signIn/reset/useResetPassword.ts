/*
 * Validates the address, sends the request and turns a failure into words for the form. An
 * `ExplainedError` brings its own message; otherwise a refusal and any other failure get different
 * texts.
 */
import { useFormik } from 'formik';
import { isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { keyboard } from '@/platform/keyboard/keyboard';

const validationSchema = defineSchema({ email: regexSchemaPresets().email });

/** The form that asks for a new password. `onRequested` is called once the backend has accepted the request. */
export function useResetPassword(userEmail: string, onRequested: () => void) {
  const form = useFormik({
    initialValues: { email: userEmail },
    validationSchema,
    async onSubmit({ email }) {
      keyboard.dismiss();
      // Removes the last failure before the new request starts.
      setFormError('', email);
      // Both handlers go to one `then`, so an error thrown by `onRequested` is not shown as a
      // failed request.
      await commerceDataSource.forgotPassword(email).then(onRequested, (error: unknown) => {
        const text = string(isRefusal(error) ? keys.errors.recoverPasswordEmail : keys.errors.common);
        setFormError(error instanceof ExplainedError ? error.message : text, email);
      });
    },
  });
  const [formError, setFormError] = useFormError(form.values.email);

  return { form, formError };
}
