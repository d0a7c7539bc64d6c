import { type FormikConfig, type FormikValues, useFormik } from 'formik';
import { useEffect, useRef } from 'react';

/**
 * A form of several fields, which phones fill in all at once. Formik's own check sees only the last of them, and so would
 * leave "This field is required" under the others.
 */
export function useForm<Values extends FormikValues>(config: FormikConfig<Values>) {
  const form = useFormik(config);
  const { values, dirty, validateForm } = form;
  const checked = useRef(values);

  useEffect(() => {
    const changes = Object.keys(values).filter((name) => values[name] !== checked.current[name]);
    checked.current = values;
    if (changes.length > 1 && dirty) void validateForm(values);
  }, [values, dirty, validateForm]);

  return form;
}
