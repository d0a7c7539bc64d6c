import { useFormik } from 'formik';
import type { CustomerAccount } from '@/commerce/records/customer';
import { useEditAccount } from '@/features/account/forms/useEditAccount';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';

const presets = regexSchemaPresets();

const validationSchema = defineSchema({
  first_name: presets.firstName,
  last_name: presets.lastName,
  email: presets.email,
  c_month: presets.month,
  c_day: presets.day,
  gender: presets.gender,
  phone: presets.phone,
});

/** The backend's 0 means that nothing was chosen. */
const asChoice = (code?: number | string) => (code ? String(code) : '');

const valuesOf = (account: Partial<CustomerAccount> | null) => ({
  first_name: account?.firstName?.trim() ?? '',
  last_name: account?.lastName?.trim() ?? '',
  email: account?.email?.trim() ?? '',
  c_month: asChoice(account?.c_month),
  c_day: asChoice(account?.c_day),
  gender: asChoice(account?.gender),
  phone: account?.phone_mobile?.trim() ?? '',
});

export type ProfileValues = ReturnType<typeof valuesOf>;

export function useProfileForm(onSaved: () => void) {
  const account = useAppSelector(getAccount);
  const { hasFailed, save } = useEditAccount(onSaved);

  const form = useFormik({
    initialValues: valuesOf(account),
    validationSchema,
    onSubmit: (values) =>
      save({
        email: values.email,
        phone_mobile: values.phone,
        lastName: values.last_name.trim(),
        c_day: Number(values.c_day),
        firstName: values.first_name.trim(),
        gender: Number(values.gender),
        c_month: Number(values.c_month),
      }),
  });

  return { account, form, hasFailed };
}
