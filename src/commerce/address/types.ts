import type { NormalizedAddress } from '@/commerce/records/address';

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
