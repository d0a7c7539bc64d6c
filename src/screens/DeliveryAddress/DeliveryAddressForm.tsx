/*
 * Draws the address fields from one table of settings, so the table decides which fields there
 * are, how they behave and in what order they come. Each field is bound to the form by its name,
 * and its return key passes that name to `focusNext`. The `satisfies` clause stops the build when
 * a shopper field other than the country has no settings.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { useCallback } from 'react';
import type { ShopperField } from '@/commerce/records/address';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { AddressField, bindAddressField } from '@/features/address/AddressField';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import type { AddressForm } from './useDeliveryAddress';

const titles = keys.inputTitles;

/**
 * The base of each field's settings. Entries spread it first, so what they add wins: `stateCode`
 * ends with 'characters' for `autoCapitalize`, not 'none'.
 */
const optional = (title: TranslationKey): FormTextInputProps => ({
  title: string(title),
  autoCorrect: false,
  autoCapitalize: 'none',
  errorIcon: assetsImages.error,
});
/**
 * Sets the flag for the input alone. The rules that the form is checked against are in the schema
 * of `useDeliveryAddress`.
 */
const needed = (title: TranslationKey): FormTextInputProps => ({ ...optional(title), required: true });

/** In the order of the screen, which is also the order of the focus. */
const SETTINGS = {
  title: optional(titles.nicknameAddress),
  firstName: needed(titles.firstName),
  lastName: needed(titles.lastName),
  companyName: optional(titles.company),
  address1: {
    ...needed(titles.addressLine1),
    textContentType: 'fullStreetAddress',
    autoComplete: 'street-address',
  },
  address2: optional(titles.addressLine2),
  city: needed(titles.city),
  stateCode: { ...needed(titles.stateCode), kind: 'state', autoCapitalize: 'characters' },
  postalCode: { ...needed(titles.zip), kind: 'zip', keyboardType: 'numeric', returnKeyType: 'done' },
  phone: {
    ...needed(titles.phoneNumber),
    maxLength: 15,
    keyboardType: 'phone-pad',
    returnKeyType: 'done',
    submitBehavior: 'blurAndSubmit',
  },
} satisfies Record<Exclude<ShopperField, 'countryCode'> | 'title', FormTextInputProps>;

/**
 * String keys such as these keep the order in which they were written, so moving an entry in the
 * table moves its field.
 */
const NAMES = Object.keys(SETTINGS) as (keyof typeof SETTINGS)[];
/**
 * The name is repeated inside each value: `city` becomes an input whose `fieldName` is 'city'.
 */
const FIELDS = mapValues(SETTINGS, (_, fieldName) => ({ fieldName, type: FormInputsTypes.input }));

export function DeliveryAddressForm({ form }: { form: AddressForm }) {
  const inputRefs = getInputRefs(FIELDS);
  const focusNext = useCallback((name: string) => focusNextField(inputRefs, name), [inputRefs]);

  return NAMES.map((name) => (
    <AddressField
      key={name}
      {...bindAddressField(form, name)}
      settings={SETTINGS[name]}
      inputRef={inputRefs[name]}
      onReturn={focusNext}
    />
  ));
}
