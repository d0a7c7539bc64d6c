import { type FormikProps, setNestedObjectValues } from 'formik';

/** Tells whether a form passes its rules, and else counts as a refused submit, which brings out the messages. */
export async function checkForm<Values>(form: FormikProps<Values>): Promise<boolean> {
  const errors = await form.validateForm(form.values);
  if (Object.keys(errors).length === 0) return true;
  form.setFormikState((state) => ({
    ...state,
    touched: { ...state.touched, ...setNestedObjectValues(errors, true) },
    submitCount: state.submitCount + 1,
  }));
  return false;
}
