/*
 * Turns the account in the store into form values, and what was typed back into changes for the
 * backend. `valuesOf` handles the way in, where codes become strings for the pickers; the callback
 * of `useRecordForm` handles the way out, where they become numbers again. `useEditAccount` does
 * the saving, reports a failure and gets `onSaved`.
 */
import type { CustomerAccount, ProfileField } from '@/commerce/records/customer';
import type { AccountChanges } from '@/commerce/types';
import { useEditAccount } from '@/features/account/forms/useEditAccount';
import { useRecordForm } from '@/features/address/useRecordForm';
import { readValue } from '@/foundation/forms/fieldKinds';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';

const presets = regexSchemaPresets();

/** The backend's 0 means that nothing was chosen. The website may have saved "07", which is the seventh. */
const asChoice = (code?: number | string) => (Number(code) ? String(Number(code)) : '');

const valuesOf = (account: Partial<CustomerAccount> | null) => ({
  first_name: readValue(account?.firstName),
  last_name: readValue(account?.lastName),
  email: readValue(account?.email, 'email'),
  c_month: asChoice(account?.c_month),
  c_day: asChoice(account?.c_day),
  gender: asChoice(account?.gender),
  phone: readValue(account?.phone_mobile, 'phone'),
});

/**
 * The field names follow from `valuesOf`. A field added there has to be added to the schema below
 * and to the form's field list too, or they no longer compile.
 */
export type ProfileFormField = keyof ReturnType<typeof valuesOf>;

const validationSchema = defineSchema({
  first_name: presets.firstName,
  last_name: presets.lastName,
  email: presets.email,
  c_month: presets.month,
  c_day: presets.day,
  gender: presets.gender,
  phone: presets.phone,
} satisfies Record<ProfileFormField, unknown>);

/** The saved store is chosen among the stores. */
type TypedProfile = { [Field in Exclude<ProfileField, 'c_mystore'>]: AccountChanges[Field] };

/**
 * Undefined has to stay undefined: `Number(undefined)` would be NaN. A choice such as "3" becomes
 * 3.
 */
const numberOf = (choice?: string) => (choice === undefined ? undefined : Number(choice));

export function useProfileForm(onSaved: () => void) {
  const account = useAppSelector(getAccount);
  const { hasFailed, save } = useEditAccount(onSaved);

  // A field may be missing from `typed`, hence the optional calls to `trim`. The `satisfies`
  // clause asks for every key of `TypedProfile`, so a profile field cannot be forgotten here
  // without a compile error.
  const form = useRecordForm(valuesOf(account), validationSchema, (typed) =>
    save({
      email: typed.email,
      phone_mobile: typed.phone,
      lastName: typed.last_name?.trim(),
      c_day: numberOf(typed.c_day),
      firstName: typed.first_name?.trim(),
      gender: numberOf(typed.gender),
      c_month: numberOf(typed.c_month),
    } satisfies AccountChanges & TypedProfile),
  );

  return { account, form, hasFailed };
}

export type ProfileForm = ReturnType<typeof useProfileForm>['form'];
