import { useRef } from 'react';
import type { FormHandle } from './Form';
import type { FormValue } from './fieldTypes';

export interface SubmitProps {
  /** Called only when every field is valid. */
  onSubmit?: (value: FormValue) => void;
}

/** The reference to give a `Form`, and the press handler of its submit control. */
export function useFormSubmit(onSubmit: SubmitProps['onSubmit']) {
  const form = useRef<FormHandle>(null);
  const submit = () => {
    const value = form.current?.getValue();
    if (value) onSubmit?.(value);
  };
  return { form, submit };
}
