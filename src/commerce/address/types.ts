import type { NormalizedAddress } from '@/commerce/records/address';

export interface AddressFormValues {
  /** The name under which the address is saved now. */
  oldId?: string;
  id?: string;
  /** The name as the shopper edits it. */
  title: string;
  firstName: string;
  lastName: string;
  companyName: string;
  address1: string;
  address2: string;
  city: string;
  stateCode: string;
  postalCode: string;
  countryCode: string;
  email: string;
  phone: string;
  preferred: boolean;
}

export interface AddressSuggestion {
  /** What `experian.format` takes. */
  globalAddressKey: string;
  text: string;
  /** The ranges of `text` that match the typed input, the end excluded. */
  matched: [start: number, end: number][];
}

/** Each member is set into the form field of the same name. */
export type LookedUpAddress = Pick<
  NormalizedAddress,
  'address1' | 'address2' | 'city' | 'stateCode' | 'postalCode'
>;
