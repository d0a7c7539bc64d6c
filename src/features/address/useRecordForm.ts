import { mapValues } from 'es-toolkit/object/mapValues';
import { omitBy } from 'es-toolkit/object/omitBy';
import { validateYupSchema, yupToFormErrors } from 'formik';
import { useCallback } from 'react';
import type { AnyObject, ObjectSchema } from 'yup';
import { useAddressForm } from '@/features/address/useAddressForm';
import { useLatest } from '@/platform/utils/useLatest';

type Texts<Name extends string> = Record<Name, string>;

/**
 * A form over a record that can change while it is open. It holds only what the shopper has typed, and shows the
 * record in every other field. So a save sends nothing that was not changed here.
 */
export function useRecordForm<Name extends string>(
  record: Texts<Name>,
  validationSchema: ObjectSchema<AnyObject>,
  save: (typed: Partial<Texts<Name>>, values: Texts<Name>) => Promise<void>,
) {
  const withRecord = (typed: Partial<Texts<Name>>): Texts<Name> => ({
    ...record,
    ...omitBy(typed, (text) => text === undefined),
  });
  const form = useAddressForm<Partial<Texts<Name>>>({
    initialValues: mapValues(record, () => undefined),
    validate: (typed) =>
      validateYupSchema(withRecord(typed), validationSchema).then(() => ({}), yupToFormErrors),
    onSubmit: (typed) => save(typed, withRecord(typed)),
  });

  const shown = useLatest<Partial<Texts<string>>>(record);
  const { setFieldValue: setTyped } = form;
  const setFieldValue = useCallback(
    (name: string, text: string) => setTyped(name, text === shown.current[name] ? undefined : text),
    [setTyped, shown],
  );
  return { ...form, typed: form.values, values: withRecord(form.values), setFieldValue };
}
