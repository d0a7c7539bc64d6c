import { shopperValues } from '@/commerce/address/addressForm';
import type { NormalizedAddress, ShopperField } from '@/commerce/records/address';
import { COUNTRY_CODE } from '@/foundation/constants/regions';

export interface AddressFormValues extends Record<ShopperField, string> {
  /** The name under which the address is saved now. */
  oldId?: string;
  id?: string;
  /** The name as the shopper edits it. */
  title: string;
  email: string;
  preferred: boolean;
}

/** The first address of a customer starts out as the default one. */
export function initAddressFormValues(
  address?: Partial<NormalizedAddress>,
  defaultAddressId?: string,
): AddressFormValues {
  return {
    oldId: address?.id,
    id: address?.id,
    title: address?.id ?? '',
    ...shopperValues(address),
    countryCode: address?.countryCode ?? COUNTRY_CODE,
    email: address?.email ?? '',
    preferred: address?.preferred ?? !defaultAddressId,
  };
}
