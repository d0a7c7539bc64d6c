import type { NormalizedAddress, ShopperField } from '@/commerce/records/address';

export interface AddressFormValues extends Record<ShopperField, string> {
  /** The name under which the address is saved now. */
  oldId?: string;
  id?: string;
  /** The name as the shopper edits it. */
  title: string;
  email: string;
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
