import { type NormalizedAddress, PLACE_FIELDS } from '@/commerce/records/address';

export const isSameAddress = (
  one: Partial<NormalizedAddress>,
  other: Partial<NormalizedAddress> = {},
): boolean => PLACE_FIELDS.every((field) => (one[field] ?? '') === (other[field] ?? ''));
