import { formikField } from '@/components/FormTextInput/formikField';

/** Ties a text input to its form. A form error marks the field too, but is told above the fields. */
export function bindField<Values>(
  form: Parameters<typeof formikField<Values>>[0],
  name: keyof Values & string,
  formError: string,
) {
  const field = formikField(form, name);
  return formError ? { ...field, errorsMessage: formError, touched: true, hideErrorsMessage: true } : field;
}
