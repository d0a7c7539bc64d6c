/*
 * Maps a platform customer and its addresses to the app's account records. The account gets its
 * addresses through addressesNormalized, which hands each one on together with its owner, because
 * the default address is noted on the customer and not on the address.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { Account } from '@/commerce/commercetools/types';
import type { NormalizedAddress, SavedAddress } from '@/commerce/records/address';

/**
 * The trim drops the gap that a missing half leaves: undefined and "Elm Street" give "Elm Street",
 * and two missing halves give an empty text.
 */
const join = (first = '', second = '') => `${first} ${second}`.trim();

export const address = (record: Platform.Address): NormalizedAddress => ({
  id: record.id,
  address1: join(record.streetNumber, record.streetName),
  address2: record.additionalStreetInfo,
  city: record.city ?? '',
  postalCode: record.postalCode ?? '',
  stateCode: record.state ?? '',
  companyName: record.company,
  countryCode: record.country,
  firstName: record.firstName ?? '',
  lastName: record.lastName ?? '',
  fullName: join(record.firstName, record.lastName),
  phone: record.phone,
  postBox: record.pOBox,
  title: record.title,
});

/**
 * Without the test for undefined, an address that has no id would count as preferred for a
 * customer who has no default.
 */
export const addressNormalized = (record: Platform.Address, owner: Platform.Customer): SavedAddress => ({
  ...address(record),
  phone: record.phone ?? '',
  preferred: record.id !== undefined && record.id === owner.defaultShippingAddressId,
});

export const addressesNormalized = (customer: Platform.Customer): SavedAddress[] =>
  customer.addresses.map((record) => addressNormalized(record, customer));

/**
 * The version is left out here; accountNormalizedWithVersion adds it for callers that need it.
 */
export const accountNormalized = (customer: Platform.Customer): Account => ({
  customerId: customer.id,
  email: customer.email,
  login: customer.email,
  firstName: customer.firstName ?? '',
  lastName: customer.lastName ?? '',
  companyName: customer.companyName ?? '',
  birthday: customer.dateOfBirth ? new Date(customer.dateOfBirth) : undefined,
  creationDate: new Date(customer.createdAt),
  lastModified: new Date(customer.lastModifiedAt),
  title: customer.title,
  preferredLocale: customer.locale,
  addresses: addressesNormalized(customer),
});

export const accountNormalizedWithVersion = (customer: Platform.Customer): Account => ({
  ...accountNormalized(customer),
  version: customer.version,
});
