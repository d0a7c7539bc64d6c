import { normalizeAddress } from '@/commerce/address/normalizeAddress';
import type { NormalizedStore } from '@/commerce/records/store';
import { logError } from '@/foundation/errors/logError';
import { isIos } from '@/foundation/utils/os';
import { linking } from '@/platform/linking/linking';

/** `encodeURIComponent` leaves parentheses alone, and Android's label ends at the first one. */
const encode = (text: string) => encodeURIComponent(text).replace(/\(/g, '%28').replace(/\)/g, '%29');

function searchFor({ name, address, latitude, longitude }: NormalizedStore): string {
  if (latitude === undefined || longitude === undefined)
    return encode(`${name}, ${normalizeAddress(address)}`);
  const place = `${latitude},${longitude}`;
  return isIos ? `${encode(name)}@${place}` : `${place}(${encode(name)})`;
}

/** Shows the store in the phone's maps app. */
export function handleStoreGetDirections(store: NormalizedStore): void {
  linking.openURL(`${isIos ? 'maps://' : 'geo:'}0,0?q=${searchFor(store)}`).catch(logError);
}
