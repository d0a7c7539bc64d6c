import { type FormikProps, setNestedObjectValues } from 'formik';

/** Tells whether a form passes its rules, and brings out the messages of the fields that do not. */
export async function checkForm<Values>(form: FormikProps<Values>): Promise<boolean> {
  const errors = await form.validateForm();
  if (Object.keys(errors).length === 0) return true;
  await form.setTouched({ ...form.touched, ...setNestedObjectValues(errors, true) }, false);
  return false;
}
