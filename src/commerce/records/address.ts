import type { AddressDocument } from '@/commerce/wire/address';

export interface NormalizedAddress {
  /** For a saved address, the name that the shopper gave it. */
  id?: string;
  address1: string;
  address2?: string;
  city: string;
  companyName?: string;
  countryCode?: string;
  firstName: string;
  fullName?: string;
  jobTitle?: string;
  lastName?: string;
  phone?: string;
  postBox?: string;
  postalCode: string;
  salutation?: string;
  secondName?: string;
  stateCode: string;
  suffix?: string;
  suite?: string;
  title?: string;
  /** Saved addresses only. */
  preferred?: boolean;
  /** Kept by address forms; the backend neither sends nor takes it. */
  email?: string;
}

/** Who lives where: addresses that agree in these are the same. */
const PLACE_MEMBERS = {
  firstName: 'first_name',
  lastName: 'last_name',
  address1: 'address1',
  address2: 'address2',
  city: 'city',
  stateCode: 'state_code',
  postalCode: 'postal_code',
} as const;

/** What a shopper can say of an address. */
export const SHOPPER_MEMBERS = {
  ...PLACE_MEMBERS,
  companyName: 'company_name',
  phone: 'phone',
  countryCode: 'country_code',
} as const;

/**
 * The backend's name for each field. Requests, records and comparisons follow from these tables, and the compiler names
 * the forms that have to draw a new field.
 */
export const ADDRESS_MEMBERS = {
  ...SHOPPER_MEMBERS,
  fullName: 'full_name',
  jobTitle: 'job_title',
  postBox: 'post_box',
  salutation: 'salutation',
  secondName: 'second_name',
  suffix: 'suffix',
  suite: 'suite',
  title: 'title',
} as const satisfies Record<
  Exclude<keyof NormalizedAddress, 'id' | 'preferred' | 'email'>,
  keyof AddressDocument
>;

export type ShopperField = keyof typeof SHOPPER_MEMBERS;

export const PLACE_FIELDS = Object.keys(PLACE_MEMBERS) as (keyof typeof PLACE_MEMBERS)[];
export const ADDRESS_FIELDS = Object.keys(ADDRESS_MEMBERS) as (keyof typeof ADDRESS_MEMBERS)[];
export const SHOPPER_FIELDS = Object.keys(SHOPPER_MEMBERS) as ShopperField[];

export interface SavedAddress extends NormalizedAddress {
  preferred: boolean;
}

/** An address inside a customer record, where nothing is given a default. */
export type AccountAddress = Partial<Pick<NormalizedAddress, ShopperField | 'id' | 'fullName' | 'preferred'>>;

/** An address on its way to the backend. */
export interface AddressRequest extends Partial<NormalizedAddress> {
  /** Where a shipment's notices go. */
  emailAddress?: string;
  /** The name under which an edited address is saved now. */
  oldId?: string;
}
