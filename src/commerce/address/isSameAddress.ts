import { type NormalizedAddress, PLACE_FIELDS, SHOPPER_FIELDS } from '@/commerce/records/address';

type Address = Partial<NormalizedAddress>;

const agreeIn =
  (fields: readonly (keyof Address)[]) =>
  (one: Address, other: Address = {}): boolean =>
    fields.every((field) => (one[field] ?? '') === (other[field] ?? ''));

/** Whether both are the same person at the same place. */
export const isSameAddress = agreeIn(PLACE_FIELDS);

/** Whether the one holds all that the shopper has said in the other, such as the phone number. */
export const isAddressAsSent = agreeIn(SHOPPER_FIELDS);
