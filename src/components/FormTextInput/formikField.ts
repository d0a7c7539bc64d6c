import type { FormikProps } from 'formik';
import { handleOnBlur } from '@/foundation/forms/handleOnBlur';

export type Form<Values> = Pick<
  FormikProps<Values>,
  'values' | 'errors' | 'touched' | 'setFieldValue' | 'setFieldTouched' | 'submitCount' | 'isSubmitting'
>;

/** How many attempts to submit are over. An attempt knows its errors only at its end. */
export const countEndedSubmits = (form: Pick<FormikProps<unknown>, 'submitCount' | 'isSubmitting'>) =>
  form.submitCount - Number(form.isSubmitting);

/** Binds a `FormTextInput` to a form: `<FormTextInput {...formikField(form, 'email')} title="Email" />`. */
export function formikField<Values>(form: Form<Values>, name: keyof Values & string) {
  const value = form.values[name];
  const error = form.errors[name];
  return {
    formFieldName: name,
    value: typeof value === 'string' ? value : '',
    errorsMessage: typeof error === 'string' ? error : undefined,
    touched: Boolean(form.touched[name]),
    endedSubmits: countEndedSubmits(form),
    setFormField: form.setFieldValue,
    onBlur: handleOnBlur(form.setFieldTouched, name),
  };
}
