import { mapValues } from 'es-toolkit/object/mapValues';
import { ADDRESS_MEMBERS, type NormalizedAddress } from '@/commerce/records/address';
import type { AddressDocument } from '@/commerce/wire/address';

export function address(document?: AddressDocument | null): NormalizedAddress | undefined {
  if (!document) return undefined;
  return {
    id: document.address_id || document.id,
    ...mapValues(ADDRESS_MEMBERS, (member) => document[member]),
    address1: document.address1 || '',
    city: document.city || '',
    firstName: document.first_name || '',
    postalCode: document.postal_code || '',
    secondName: document.second_name || '',
    stateCode: document.state_code || '',
  };
}
