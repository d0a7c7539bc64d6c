/*
 * Turns one address document into an address record, where the main texts fall back to an empty
 * string and the state is turned into its code when it can be recognised.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { ADDRESS_MEMBERS, type NormalizedAddress } from '@/commerce/records/address';
import type { AddressDocument } from '@/commerce/wire/address';
import { getStateCode } from '@/foundation/constants/regions';

/** The website may have saved "ny" or "New York", and taxes and deliveries go by the code. */
export const readState = (state?: string): string | undefined =>
  (state && getStateCode(state)?.toUpperCase()) || state;

export function address(document?: AddressDocument | null): NormalizedAddress | undefined {
  if (!document) return undefined;
  // The named members follow the spread, so their defaults win over any same-named member copied
  // through ADDRESS_MEMBERS. A state that getStateCode does not know keeps its spelling.
  return {
    id: document.address_id || document.id,
    ...mapValues(ADDRESS_MEMBERS, (member) => document[member]),
    address1: document.address1 || '',
    city: document.city || '',
    firstName: document.first_name || '',
    postalCode: document.postal_code || '',
    secondName: document.second_name || '',
    stateCode: readState(document.state_code) || '',
  };
}
