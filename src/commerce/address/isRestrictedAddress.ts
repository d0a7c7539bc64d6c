import type { NormalizedAddress } from '@/commerce/records/address';

const REMOTE_STATES = ['AK', 'HI'];
const MILITARY_CITIES = ['apo', 'fpo', 'dpo'];

/** Whether the address is one that some delivery methods do not reach. */
export function isRestrictedAddress({
  address1 = '',
  city = '',
  stateCode = '',
}: Partial<NormalizedAddress>): boolean {
  return (
    REMOTE_STATES.includes(stateCode) ||
    address1.toLowerCase().includes('po box') ||
    MILITARY_CITIES.includes(city.trim().toLowerCase())
  );
}
