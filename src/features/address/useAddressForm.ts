import { type FormikConfig, type FormikValues, useFormik } from 'formik';
import { useCallback, useDeferredValue, useEffect, useLayoutEffect, useRef } from 'react';
import { settleField } from '@/foundation/forms/fieldKinds';
import { doNothing } from '@/foundation/utils/noop';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * A form that validates once its values have settled. Formik's own check sees only the last of several
 * fields set at once, which would leave "City is required" under a city that a suggestion filled in.
 */
export function useAddressForm<Values extends FormikValues>(config: FormikConfig<Values>) {
  const form = useFormik({ ...config, validateOnChange: false, validateOnBlur: false });
  const { validateForm, setFieldValue, submitForm: send } = form;
  // A keystroke is drawn first and checked after.
  const values = useDeferredValue(form.values);
  const touched = useDeferredValue(form.touched);
  const dirty = useDeferredValue(form.dirty);

  useEffect(() => {
    if (dirty || Object.keys(touched).length > 0) void validateForm(values);
  }, [values, touched, dirty, validateForm]);

  const typed = useLatest(form.values);
  const drawn = useRef(doNothing);
  useLayoutEffect(() => drawn.current());
  /** Gives the values as if the field that has the focus had been left, which a press on a phone's button doesn't do. */
  const settle = useCallback(async (): Promise<Values> => {
    const { stateCode } = typed.current;
    const code = stateCode && settleField('state', stateCode);
    if (code === stateCode) return typed.current;
    const settled = { ...typed.current, stateCode: code };
    // Formik sends what it has drawn.
    await new Promise<void>((resolve) => {
      drawn.current = resolve;
      void setFieldValue('stateCode', code);
    });
    return settled;
  }, [typed, setFieldValue]);
  const submitForm = useCallback(() => settle().then(send), [settle, send]);

  return { ...form, submitForm, settle };
}
