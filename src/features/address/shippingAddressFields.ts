/*
 * Defines the address fields once, for drawing, focus and checking. The key order of
 * `fieldSettings` gives `FIELD_NAMES`, and that gives `fieldTable`, so moving an entry moves the
 * field on the screen and in the focus order together. `getStartValues` fills the form and
 * `generateFormSchema` checks it. Yup's `string` is imported as `text` because `string` here looks
 * up translations.
 */
import { string as text } from 'yup';
import { startValues } from '@/commerce/address/addressForm';
import type { ShopperField } from '@/commerce/records/address';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

/**
 * Blank fields hold an empty text rather than `undefined`; `id` is the one that may be missing.
 */
export interface ShippingAddressValues extends Record<Exclude<ShopperField, 'companyName'>, string> {
  id?: string;
  /** The name under which the address is to be saved. */
  title: string;
  /**
   * Part of the values in the checkout too, where it is neither drawn nor required.
   */
  email: string;
}

/**
 * `id` and `countryCode` travel with the values but have no input. As the settings are a record
 * over this type, leaving out a field there does not compile.
 */
type ShippingFieldName = Exclude<keyof ShippingAddressValues, 'id' | 'countryCode'>;

const titles = keys.inputTitles;
/**
 * `as const` keeps 'off' a literal, which the type of `autoComplete` asks for; a plain `string`
 * would not fit.
 */
const name = { required: true, autoComplete: 'off', autoCorrect: false } as const;

/** In the order of the screen, which is also the order of the focus. */
export const fieldSettings: Record<ShippingFieldName, FormTextInputProps> = {
  // The field is there only while it is wanted, so it takes the focus as it appears.
  title: { title: string(titles.nicknameAddress), required: true, autoFocus: true },
  firstName: { ...name, title: string(titles.firstName), textContentType: 'givenName' },
  lastName: { ...name, title: string(titles.lastName), textContentType: 'familyName' },
  phone: {},
  email: {
    title: string(titles.email),
    required: true,
    kind: 'email',
    keyboardType: 'email-address',
    textContentType: 'emailAddress',
    autoComplete: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
  },
  address1: {
    title: string(titles.street),
    required: true,
    textContentType: 'fullStreetAddress',
    autoComplete: 'street-address',
    errorIcon: assetsImages.error,
  },
  address2: { title: string(titles.address2) },
  city: { title: string(titles.city), required: true },
  stateCode: {
    title: string(titles.stateCode),
    required: true,
    kind: 'state',
    autoCapitalize: 'characters',
    autoCorrect: false,
  },
  postalCode: {
    title: string(titles.zip),
    required: true,
    kind: 'zip',
    maxLength: 10,
    keyboardType: 'numeric',
    returnKeyType: 'done',
    submitBehavior: 'blurAndSubmit',
  },
};

/**
 * `Object.keys` returns these keys in the order they were written, but types them as `string[]`,
 * hence the cast.
 */
export const FIELD_NAMES = Object.keys(fieldSettings) as ShippingFieldName[];

/**
 * Built once for the module, so the form passes the same object to `getInputRefs` on each render.
 */
export const fieldTable = Object.fromEntries(
  FIELD_NAMES.map((fieldName) => [fieldName, { fieldName, type: FormInputsTypes.input }]),
);

/**
 * The values after the spread override what came with the address. The nickname starts blank even
 * when the address has a title, and a missing country becomes `COUNTRY_CODE`. `companyName` is
 * taken out because the form's values have no such field.
 */
export function getStartValues(address: Partial<ShippingAddressValues> = {}): ShippingAddressValues {
  const { companyName: _notAsked, ...values } = startValues(address);
  return {
    ...values,
    id: address.id ?? '',
    title: '',
    email: address.email ?? '',
    countryCode: address.countryCode ?? COUNTRY_CODE,
  };
}

/**
 * Shared by the schemas built below. Yup's methods return a new schema, so `.optional()` leaves
 * the preset e-mail rule as it was.
 */
const presets = regexSchemaPresets();

/**
 * With `needsNickname`, '   ' is trimmed to an empty text and fails, while 'Loft' passes. Without
 * it the preset applies, under which a blank title must pass, as the field is then not drawn.
 */
export const generateFormSchema = (isCheckoutMode: boolean, needsNickname: boolean) =>
  defineSchema({
    // The nickname becomes the saved address's id, so blanks alone will not do.
    title: needsNickname ? text().trim().required(errorMessages.required) : presets.addressTitle,
    firstName: presets.addressFirstName,
    lastName: presets.addressLastName,
    phone: presets.phone,
    email: isCheckoutMode ? presets.addressEmail.optional() : presets.addressEmail,
    address1: presets.address1,
    address2: presets.address2,
    city: presets.city,
    stateCode: presets.stateCode,
    postalCode: presets.addressZipCode,
  });
