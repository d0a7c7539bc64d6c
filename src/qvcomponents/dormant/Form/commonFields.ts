/*
 * Builds the field types and input options that the account forms share. Types decide whether an
 * entry is valid and which message it gets; options describe the input and its translated texts. A
 * form pairs the two under the same field names, so the keys of `personTypes` and `personOptions`
 * must agree.
 */
import type { TranslationKey } from '@/foundation/i18n/types';
import { tr } from '@/qvcomponents/translations';
import type { FieldOptions, FieldsOptions } from './FormField';
import { type FieldsTypes, type FieldType, fieldTypes, MIN_PASSWORD_LENGTH } from './fieldTypes';

type Texts<Name extends string> = Record<Name, TranslationKey>;

interface PersonTexts {
  firstName: Texts<'label' | 'error'>;
  lastName: Texts<'label' | 'error'>;
  emailAddress: { label: TranslationKey; error: Texts<'missing' | 'invalid'> };
}

/** A field whose text the keyboard must leave as it is typed. */
export const verbatim: FieldOptions = { autoCorrect: false, autoCapitalize: 'none', returnKeyType: 'next' };
export const emailInput: FieldOptions = { ...verbatim, keyboardType: 'email-address' };

/**
 * Without `nextField` the option is undefined, as for the last field of a form. Translates at call
 * time, so call it while rendering to get current texts.
 */
export const passwordInput = (label: TranslationKey, nextField?: string): FieldOptions => ({
  ...verbatim,
  label: tr.string(label),
  secureTextEntry: true,
  nextField,
});

export const passwordType = ({ tooShort, invalid }: Texts<'tooShort' | 'invalid'>): FieldType => ({
  ...fieldTypes.password,
  // An entered but failing text gets `tooShort`, an empty field gets `invalid`: "abcde" yields the
  // first, with 6 filled in as `minCharacters`.
  message: (text) => tr.string(text ? tooShort : invalid, { minCharacters: MIN_PASSWORD_LENGTH }),
});

export const confirmationType = (passwordField: string, mismatch: TranslationKey): FieldType => ({
  kind: 'text',
  // Compares with the other field's entry at the time of the check, so changing the password later
  // makes an old confirmation fail. An empty confirmation never gets here, because `isValid`
  // settles empty fields first.
  test: (text, entries) => text === entries[passwordField],
  message: () => tr.string(mismatch),
});

/**
 * Uses only the e-mail errors; the names bring no message of their own, and their error texts come
 * from `personOptions`.
 */
export const personTypes = ({ emailAddress: { error } }: PersonTexts): FieldsTypes => ({
  firstName: fieldTypes.text,
  lastName: fieldTypes.text,
  emailAddress: { ...fieldTypes.email, message: (text) => tr.string(text ? error.invalid : error.missing) },
});

/** Name and e-mail address, in a form whose next field is `password`. */
export function personOptions({ firstName, lastName, emailAddress }: PersonTexts): FieldsOptions {
  const texts = (label: TranslationKey, error: TranslationKey) => ({
    label: tr.string(label),
    error: tr.string(error),
  });
  // The `nextField` chain runs first name, last name, e-mail address, password, and has to follow
  // the order of the fields in `personTypes`.
  return {
    firstName: { ...verbatim, ...texts(firstName.label, firstName.error), nextField: 'lastName' },
    lastName: { ...verbatim, ...texts(lastName.label, lastName.error), nextField: 'emailAddress' },
    emailAddress: {
      ...emailInput,
      ...texts(emailAddress.label, emailAddress.error.invalid),
      nextField: 'password',
    },
  };
}
