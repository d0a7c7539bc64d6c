import { type NormalizedAddress, SHOPPER_FIELDS, type ShopperField } from '@/commerce/records/address';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { AddressFormValues } from './types';

/** An address is saved under its name, blanks included. */
const UNTRIMMED_FIELDS = ['id', 'oldId', 'title'];

/** What the address says, and empty texts for the rest. */
export const shopperValues = (address: Partial<Record<ShopperField, string>> = {}) =>
  Object.fromEntries(SHOPPER_FIELDS.map((field) => [field, address[field] ?? ''])) as Record<
    ShopperField,
    string
  >;

/** The first address of a customer starts out as the default one. */
export function initAddressFormValues(
  address?: Partial<NormalizedAddress>,
  defaultAddressId?: string,
): AddressFormValues {
  return {
    oldId: address?.id,
    id: address?.id,
    title: address?.id ?? '',
    ...shopperValues(address),
    countryCode: address?.countryCode ?? COUNTRY_CODE,
    email: address?.email ?? '',
    preferred: address?.preferred ?? !defaultAddressId,
  };
}

export function normalizeAddressFormValues<Values extends object>(values: Values): Values {
  const trimmed = Object.entries(values).flatMap(([field, value]) =>
    typeof value === 'string' && !UNTRIMMED_FIELDS.includes(field) ? [[field, value.trim()] as const] : [],
  );
  return { ...values, ...Object.fromEntries(trimmed) };
}
