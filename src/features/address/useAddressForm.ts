import { type FormikConfig, type FormikValues, useFormik } from 'formik';
import { useDeferredValue, useEffect } from 'react';

/**
 * A form that validates once its values have settled. Formik's own check sees only the last of several
 * fields set at once, which would leave "City is required" under a city that a suggestion filled in.
 */
export function useAddressForm<Values extends FormikValues>(config: FormikConfig<Values>) {
  const form = useFormik({ ...config, validateOnChange: false, validateOnBlur: false });
  const { validateForm } = form;
  // A keystroke is drawn first and checked after.
  const values = useDeferredValue(form.values);
  const touched = useDeferredValue(form.touched);
  const dirty = useDeferredValue(form.dirty);

  useEffect(() => {
    if (dirty || Object.keys(touched).length > 0) void validateForm(values);
  }, [values, touched, dirty, validateForm]);

  return form;
}
