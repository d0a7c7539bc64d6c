import { mapValues } from 'es-toolkit/object/mapValues';
import { SHOPPER_FIELDS, type ShopperField } from '@/commerce/records/address';
import { type FieldKind, readValue } from '@/foundation/forms/fieldKinds';

/** An address is saved under its name, blanks included. */
const UNTRIMMED_FIELDS = ['id', 'title'];

/** What the address says, and empty texts for the rest. */
export const shopperValues = (address: Partial<Record<ShopperField, string>> = {}) =>
  Object.fromEntries(SHOPPER_FIELDS.map((field) => [field, address[field] ?? ''])) as Record<
    ShopperField,
    string
  >;

const KINDS: Partial<Record<ShopperField, FieldKind>> = {
  phone: 'phone',
  stateCode: 'state',
  postalCode: 'zip',
};

/** An address as a form starts with it. The website may have saved it with signs that the form refuses. */
export const startValues = (address?: Partial<Record<ShopperField, string>>) =>
  mapValues(shopperValues(address), (text, field) => readValue(text, KINDS[field]));

export function normalizeAddressFormValues<Values extends object>(values: Values): Values {
  const trimmed = Object.entries(values).flatMap(([field, value]) =>
    typeof value === 'string' && !UNTRIMMED_FIELDS.includes(field) ? [[field, value.trim()] as const] : [],
  );
  return { ...values, ...Object.fromEntries(trimmed) };
}
