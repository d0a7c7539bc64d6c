import compact from 'lodash/compact';
import type { NormalizedStore } from '@/commerce/records/store';

/** The address on one line, without the parts that are missing. */
export function normalizeAddress({
  address1,
  city,
  stateCode,
  postalCode,
}: NormalizedStore['address']): string {
  return compact([compact([address1, city, stateCode]).join(', '), postalCode]).join(' ');
}

export const getPDPStoreAddress = (store?: Partial<Pick<NormalizedStore, 'address'>>): string =>
  normalizeAddress(store?.address ?? {});
