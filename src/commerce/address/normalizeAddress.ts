import { compact } from 'es-toolkit/array/compact';
import type { NormalizedStore } from '@/commerce/records/store';
import { keys, string } from '@/foundation/i18n/i18n';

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

/** Ten digits as "212.555.0142", however they were written. What else is not just digits stays as it is. */
export function normalizePhone(phone = ''): string {
  const digits = phone.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  if (!phone || phone.includes('.') || (digits.length !== 10 && /\D/.test(phone))) return phone;
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)].join('.');
}

/** How far a search for stores may reach, in miles. */
export const bopisRadius = ['15', '30', '100', '300'].map((value) => ({
  value,
  label: string(keys.stores.miles, { value }),
}));
