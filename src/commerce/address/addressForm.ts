import type { NormalizedAddress } from '@/commerce/records/address';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { AddressFormValues } from './types';

/** An address is saved under its name, blanks included. */
const UNTRIMMED_FIELDS = ['id', 'oldId', 'title'];

/** The first address of a customer starts out as the default one. */
export function initAddressFormValues(
  address?: Partial<NormalizedAddress>,
  defaultAddressId?: string,
): AddressFormValues {
  return {
    oldId: address?.id,
    id: address?.id,
    title: address?.id ?? '',
    firstName: address?.firstName ?? '',
    lastName: address?.lastName ?? '',
    companyName: address?.companyName ?? '',
    address1: address?.address1 ?? '',
    address2: address?.address2 ?? '',
    city: address?.city ?? '',
    stateCode: address?.stateCode ?? '',
    postalCode: address?.postalCode ?? '',
    countryCode: address?.countryCode ?? COUNTRY_CODE,
    email: address?.email ?? '',
    phone: address?.phone ?? '',
    preferred: address?.preferred ?? !defaultAddressId,
  };
}

export function normalizeAddressFormValues<Values extends object>(values: Values): Values {
  const trimmed = Object.entries(values).flatMap(([field, value]) =>
    typeof value === 'string' && !UNTRIMMED_FIELDS.includes(field) ? [[field, value.trim()] as const] : [],
  );
  return { ...values, ...Object.fromEntries(trimmed) };
}
